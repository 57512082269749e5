/** Account that the customer has linked at the aggregator. */
export interface LinkedAccount {
  fipId?: string;
  /** Name of the bank. */
  fipName?: string;
  accType?: string;
  maskedAccNumber?: string;
  accRefNumber?: string;
}

/** Returns a key that identifies an account, even if the aggregator lists the account again. */
export const keyOf = ({ accRefNumber, fipId, maskedAccNumber }: LinkedAccount): string =>
  accRefNumber || `${fipId} ${maskedAccNumber}`;

/** Data of a journey that later messages need. */
export interface SessionData {
  finvuId: string;
  /**
   * The phone number that was verified last. It may differ from the customer's own number, but only for this journey.
   */
  mobileNumber: string;
  /** Phone number of the customer's card account. */
  registeredMobileNumber: string;
  /** Consent handle for the first account. */
  consentHandle: string;
  otpReference?: string;
  sessionId?: string;
  userId?: string;
  RefNumber?: string;
  /** Company that requests the data (financial information user). */
  FIU?: unknown;
}

/** Returns the phone numbers that a bank may have on record for the customer. */
export const numbersOf = ({ mobileNumber, registeredMobileNumber }: SessionData): string[] =>
  [...new Set([mobileNumber, registeredMobileNumber])].filter(Boolean);
