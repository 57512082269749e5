/** What a sign-up leaves on the phone under "TOKEN_OBJECT". Every login brings the next token. */
export interface TokenObject {
  authToken: string | null;
  /** The secret that stands for the customer's biometrics; null where the PIN is the only way. */
  fingerPrintPin?: string | null;
}
