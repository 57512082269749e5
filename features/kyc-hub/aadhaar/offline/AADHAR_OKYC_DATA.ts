import { type Cell, createGlobalState } from '../../../../core/records/createGlobalState';

interface OfflineAttempt {
  /** Ids from the Aadhaar provider: `uuid` identifies this verification, `requestId` its captcha. */
  uuid: Cell<string | null>;
  requestId: Cell<string | null>;
  aadhaar: Cell<string | null>;
  captchaEntered: Cell<string | null>;
  consent: Cell<boolean | null>;
}

/** Data that the page for the Aadhaar number passes to the page for the OTP. */
export const AADHAR_OKYC_DATA = createGlobalState<OfflineAttempt>(() => ({
  uuid: [null],
  requestId: [null],
  aadhaar: [null],
  captchaEntered: [null],
  consent: [null],
}));
