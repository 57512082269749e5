import { type Cell, createGlobalState } from '../../../../core/records/createGlobalState';

interface OfflineAttempt {
  /** The provider's names for this attempt and for its captcha. */
  uuid: Cell<string | null>;
  requestId: Cell<string | null>;
  aadhaar: Cell<string | null>;
  captchaEntered: Cell<string | null>;
  consent: Cell<boolean | null>;
}

/** What the page for the code needs of the one for the number. */
export const AADHAR_OKYC_DATA = createGlobalState<OfflineAttempt>(() => ({
  uuid: [null],
  requestId: [null],
  aadhaar: [null],
  captchaEntered: [null],
  consent: [null],
}));
