import { EventLogger } from '../../core/logging/EventLogger';
import { NavigationService } from '../../core/navigation/NavigationService';
import type { PaymentType } from '../upi/payment/PaymentRequest';
import { parseIntentUrl } from '../upi/payment/parseIntentUrl';
import { openIfAllowed } from './withAccessCheck';

/** Type of payment for each host of a payment link. The host of "upi://pay" is "pay". The scheme doesn't matter. */
const paymentTypeBasedHost = new Map<string, PaymentType>([
  ['pay', 'INTENT'],
  ['upi', 'INTENT'],
  ['mandate', 'MANDATE_INTENT'],
]);

export function paymentTypeOf(link: string): PaymentType | undefined {
  try {
    return paymentTypeBasedHost.get(parseIntentUrl(link).host);
  } catch {
    return undefined;
  }
}

/** Identifies the newest payment link. An earlier link must not open after it. */
let newest: object;

/** Opens the payment page for a payment link. Returns false if `link` isn't a payment link. */
export async function handleIntentUrl(link: unknown): Promise<boolean> {
  const paymentType = typeof link === 'string' && paymentTypeOf(link);
  if (!paymentType) return false;
  const own = {};
  newest = own;
  const service = new NavigationService();
  const paymentInitiatedFrom = service.currentRouteName;
  try {
    // Loads the UPI code only for payment links, because the login imports this file and doesn't need UPI.
    const { useUpiPayment } = await import('../upi/useUpiPayment');
    if (newest !== own) return true;
    const { url: intentUrl } = parseIntentUrl(link);
    openIfAllowed('UPIPayment', () => {
      const { beginPayment } = useUpiPayment.getState();
      beginPayment({ paymentData: { intentUrl, paymentType }, paymentInitiatedFrom });
      service.navigate('UPIPayment');
    });
    return true;
  } catch (error) {
    EventLogger.errorEvent({ pageName: paymentInitiatedFrom, methodName: 'handleIntentUrl', error });
    return false;
  }
}
