import { createGlobalState } from '../../../core/records/createGlobalState';
import type { MigrationOffer } from '../../../shared/fd/migrationData';
import type { RefundAccount } from './closure/MigrationApi';

/** Accepted offer to migrate to another card. */
export const migrationOfferData = createGlobalState(() => ({
  /** Details of the new card. The object is empty after a restart of the app. */
  data: {} as MigrationOffer,
  /** Page from which the customer accepted the migration to another card. */
  calledFrom: null as string | null,
  /** Bank account to which the FD of the old credit card is refunded. */
  selectedRadioBank: null as RefundAccount | null,
}));
