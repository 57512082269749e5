import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { Biller, CustomerParams, FetchedBill } from '../../../shared/bills/Bill';

interface BillInProgress {
  /** Of `BBPS_CATEGORY_ENUMS`. */
  subCategory: string | null;
  customerDataPayload: Biller | null;
  /** Of the ways in which a biller finds a customer, the chosen one. */
  group: string | null;
  billPayload: CustomerParams;
  billFetchData: FetchedBill | null;
  /** The biller has nothing to be paid; `errorMessage` may say why. */
  isAlreadyPaid: boolean;
  errorMessage: string;
}

const nothing: BillInProgress = {
  subCategory: null,
  customerDataPayload: null,
  group: null,
  billPayload: {},
  billFetchData: null,
  isAlreadyPaid: false,
  errorMessage: '',
};

/** The one bill that is being paid, from the choice of the biller to the amount. */
export const useBBPSStore = createSessionStore<BillInProgress>(() => nothing);

type Chosen = Partial<Pick<BillInProgress, 'subCategory' | 'customerDataPayload' | 'billPayload'>>;

/**
 * Begins another bill. Every page from which one sets out does it when it shows, and so does every press that chooses a
 * biller, a phone or a past bill. Nothing of the one before stays, or its number would be paid for; what was still asked
 * for it finds records that are no longer the same, and is dropped.
 */
export const startBill = (chosen: Chosen = {}): void =>
  useBBPSStore.setState({ ...nothing, billPayload: {}, ...chosen }, true);
