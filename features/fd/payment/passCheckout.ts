import { stringAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import { onSessionEnd } from '../../../core/session/endSession';
import { gatewayCheckout } from '../../../platform/gatewayCheckout';

let isOpen = false;
onSessionEnd(() => {
  isOpen = false;
});
/** Whether the customer is still paying: nothing that the backend says of an order by then is its last word. */
export const isInCheckout = (): boolean => isOpen;

/** Customers get through to the end of it, close it, or it fails: what they have paid only the backend knows. */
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
