import { type Cell, createGlobalState } from '../../../../core/records/createGlobalState';

interface AadhaarInHand {
  uid: Cell<string | null>;
  /** Id of the latest OTP request. */
  requestId: Cell<string | null>;
  consent: Cell<boolean | null>;
}

/** Data that the page for the Aadhaar number passes to the page for the OTP. */
export const AADHAR_EKYC_DATA = createGlobalState<AadhaarInHand>(() => ({
  uid: [null],
  requestId: [null],
  consent: [null],
}));
