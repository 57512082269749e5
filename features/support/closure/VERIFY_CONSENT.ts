/**
 * Consent text announcing the ₹1 deposit that verifies a bank account.
 */
export const VERIFY_CONSENT =
  'By continuing, you allow Quorvel Credit Card to verify your bank account by depositing ₹1';
