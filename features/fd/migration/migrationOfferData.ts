import { createGlobalState } from '../../../core/records/createGlobalState';
import type { MigrationOffer } from '../../../shared/fd/migrationData';
import type { RefundAccount } from './closure/MigrationApi';

/** The move that the customer has said yes to. */
export const migrationOfferData = createGlobalState(() => ({
  /** The new card; empty after a new start. */
  data: {} as MigrationOffer,
  /** The page from which the move was begun. */
  calledFrom: null as string | null,
  /** Where the rest of the old card's deposit goes. */
  selectedRadioBank: null as RefundAccount | null,
}));
