import { stringAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import { onSessionEnd } from '../../../core/session/endSession';
import { gatewayCheckout } from '../../../platform/gatewayCheckout';

let isOpen = false;
onSessionEnd(() => {
  isOpen = false;
});
/** Returns true while the payment checkout is open. The order's status can still change until the checkout closes. */
export const isInCheckout = (): boolean => isOpen;

/**
 * Opens the payment checkout and resolves when it has closed, even after an error. Fetch the order's status afterwards,
 * because only the backend knows if the customer has paid.
 */
export async function passCheckout(payload: Record<string, unknown>): Promise<void> {
  isOpen = true;
  try {
    await dropAfterSignOut(gatewayCheckout.open(payload));
  } catch (failure) {
    const description = stringAt('description', failure);
    if (description) sendErrorToFirebase(`RazorPay SDK in FD, ${description}`);
  } finally {
    isOpen = false;
  }
}
