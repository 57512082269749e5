/** Tokens that are stored on the phone after the sign-up. Each login replaces `authToken`. */
export interface TokenObject {
  authToken: string | null;
  /** Secret for logins with biometrics. Null if the customer only uses the PIN. */
  fingerPrintPin?: string | null;
}
