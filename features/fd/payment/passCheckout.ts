import { textAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { duringSession } from '../../../core/session/duringSession';
import { gatewayCheckout } from '../../../platform/gatewayCheckout';

/** Customers get through to the end of it, close it, or it fails: what they have paid only the company knows. */
export async function passCheckout(payload: Record<string, unknown>): Promise<void> {
  try {
    await duringSession(gatewayCheckout.open(payload));
  } catch (failure) {
    const description = textAt('description', failure);
    if (description) sendErrorToFirebase(`RazorPay SDK in FD, ${description}`);
  }
}
