/** Of a payment, in one line. Any other state is a failure. */
export const outcomeTexts: Readonly<Record<string, string>> = {
  success: 'The payment is successfully credited to your Quorvel',
  pending: 'The payment is still pending',
};
