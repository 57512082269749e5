import { createGlobalState } from '../../../core/records/createGlobalState';
import type { MigrationOffer } from '../../../shared/fd/migrationData';
import type { RefundAccount } from './closure/MigrationApi';

/** Offer to move to another card that the customer has accepted. */
export const migrationOfferData = createGlobalState(() => ({
  /** Details of the new card. Empty after a restart of the app. */
  data: {} as MigrationOffer,
  /** Page where the customer accepted the offer. */
  calledFrom: null as string | null,
  /** Bank account for the refund of the old card's FD. */
  selectedRadioBank: null as RefundAccount | null,
}));
