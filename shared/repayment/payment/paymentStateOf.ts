/** All that the backend says of a payment, and what it means. */
const meanings = {
  success: 'success',
  pending: 'pending',
  aborted: 'aborted',
  failed: 'failed',
  failure: 'failed',
} as const;

/** "aborted": the customer gave up, and nothing was paid. */
export type PaymentState = (typeof meanings)[keyof typeof meanings];

/** What became of a payment, read where the backend's answer enters. One without a word that we know isn't over yet. */
export function paymentStateOf(word = ''): PaymentState {
  const known = word.toLowerCase();
  return Object.hasOwn(meanings, known) ? meanings[known as keyof typeof meanings] : 'pending';
}
