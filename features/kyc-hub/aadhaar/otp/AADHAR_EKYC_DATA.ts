import { type Cell, createGlobalState } from '../../../../core/records/createGlobalState';

interface AadhaarInHand {
  uid: Cell<string | null>;
  /** Of the newest code. */
  requestId: Cell<string | null>;
  consent: Cell<boolean | null>;
}

/** What the page for the code needs of the one for the number. */
export const AADHAR_EKYC_DATA = createGlobalState<AadhaarInHand>(() => ({
  uid: [null],
  requestId: [null],
  consent: [null],
}));
