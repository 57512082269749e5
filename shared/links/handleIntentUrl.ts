import { EventLogger } from '../../core/logging/EventLogger';
import { NavigationService } from '../../core/navigation/NavigationService';
import type { PaymentType } from '../upi/payment/PaymentRequest';
import { parseIntentUrl } from '../upi/payment/parseIntentUrl';
import { openIfAllowed } from './withAccessCheck';

/** The hosts of links that ask for a UPI payment, whatever their scheme, and the payment that each asks for. */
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

/** The link that came last: it counts, also when the code for an earlier one is there later. */
let newest: object;

/** Opens the payment that a link asks for; false when it asks for none. */
export async function handleIntentUrl(link: unknown): Promise<boolean> {
  const paymentType = typeof link === 'string' && paymentTypeOf(link);
  if (!paymentType) return false;
  const own = {};
  newest = own;
  const service = new NavigationService();
  const paymentInitiatedFrom = service.currentRouteName;
  try {
    // The sign-in looks for links, and has no use for all of UPI.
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
