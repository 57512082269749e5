/** Maps the backend's payment statuses to the app's payment states. */
const meanings = {
  success: 'success',
  pending: 'pending',
  aborted: 'aborted',
  failed: 'failed',
  failure: 'failed',
} as const;

/** "aborted" means that the customer has cancelled and nothing was paid. */
export type PaymentState = (typeof meanings)[keyof typeof meanings];

/** Converts the backend's payment status to a state. Unknown statuses count as pending. */
export function paymentStateOf(word = ''): PaymentState {
  const known = word.toLowerCase();
  return Object.hasOwn(meanings, known) ? meanings[known as keyof typeof meanings] : 'pending';
}
