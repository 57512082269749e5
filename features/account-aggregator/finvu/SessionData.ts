export interface LinkedAccount {
  fipId?: string;
  /** Name of the bank. */
  fipName?: string;
  accType?: string;
  maskedAccNumber?: string;
  accRefNumber?: string;
}

/** Returns a key for an account. The key stays the same when the account aggregator returns the account again. */
export const keyOf = ({ accRefNumber, fipId, maskedAccNumber }: LinkedAccount): string =>
  accRefNumber || `${fipId} ${maskedAccNumber}`;

/**
 * Data of one attempt to share bank accounts through the account aggregator. The app's messages to the account
 * aggregator contain parts of this data.
 */
export interface SessionData {
  finvuId: string;
  /**
   * Phone number that the customer has verified last to find their bank accounts. It can differ from
   * `registeredMobileNumber`.
   */
  mobileNumber: string;
  /** Phone number that belongs to the customer's card. */
  registeredMobileNumber: string;
  /** Id of the consent request for the first bank account. */
  consentHandle: string;
  otpReference?: string;
  sessionId?: string;
  userId?: string;
  RefNumber?: string;
  /** Company that requests the data (financial information user). */
  FIU?: unknown;
}

/** Returns the phone numbers with which a bank may find the customer's accounts. */
export const numbersOf = ({ mobileNumber, registeredMobileNumber }: SessionData): string[] =>
  [...new Set([mobileNumber, registeredMobileNumber])].filter(Boolean);
