import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { Biller, CustomerParams, FetchedBill } from '../../../shared/bills/Bill';

interface BillInProgress {
  /** Category of the bill: a key of `BBPS_CATEGORY_ENUMS`. */
  subCategory: string | null;
  customerDataPayload: Biller | null;
  /**
   * Group of form fields that the customer has chosen, for example "mobile number". If null, the form shows the first
   * group.
   */
  group: string | null;
  billPayload: CustomerParams;
  billFetchData: FetchedBill | null;
  /** True if the biller has no bill to pay. `errorMessage` may contain the reason. */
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

/** Stores the bill that the customer is paying, from the choice of the biller to the amount. */
export const useBBPSStore = createSessionStore<BillInProgress>(() => nothing);

type Chosen = Partial<Pick<BillInProgress, 'subCategory' | 'customerDataPayload' | 'billPayload'>>;

/**
 * Starts a new bill and clears the previous one, so that the previous account isn't paid by mistake. Call this function
 * when a start page gets the focus, and when the customer chooses a biller, a phone number or a past bill. Pending
 * responses for the previous bill are ignored afterwards.
 */
export const startBill = (chosen: Chosen = {}): void =>
  useBBPSStore.setState({ ...nothing, billPayload: {}, ...chosen }, true);
