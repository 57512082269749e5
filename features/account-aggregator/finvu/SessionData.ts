/** An account that the customer has linked at the aggregator. */
export interface LinkedAccount {
  fipId?: string;
  /** Of the bank. */
  fipName?: string;
  accType?: string;
  maskedAccNumber?: string;
  accRefNumber?: string;
}

/** Tells an account from all others, also when the aggregator lists it once more. */
export const keyOf = ({ accRefNumber, fipId, maskedAccNumber }: LinkedAccount): string =>
  accRefNumber || `${fipId} ${maskedAccNumber}`;

/** What later messages of a journey need from its start and from earlier replies. */
export interface SessionData {
  finvuId: string;
  /** The one that was proved last. Another one than the customer's own holds for the journey alone. */
  mobileNumber: string;
  /** With the card company. */
  registeredMobileNumber: string;
  /** For the consent of the first account. */
  consentHandle: string;
  otpReference?: string;
  sessionId?: string;
  userId?: string;
  RefNumber?: string;
  /** Who wants to see the data. */
  FIU?: unknown;
}

/** Under which banks may know the customer. */
export const numbersOf = ({ mobileNumber, registeredMobileNumber }: SessionData): string[] =>
  [...new Set([mobileNumber, registeredMobileNumber])].filter(Boolean);
