import { EventLogger } from '../../core/logging/EventLogger';
import { NavigationService } from '../../core/navigation/NavigationService';
import { links } from '../../platform/links';
import { type PaymentType, useUpiPayment } from '../upi/useUpiPayment';

/** The hosts of links that ask for a UPI payment, whatever their scheme, and the payment that each asks for. */
const paymentTypeBasedHost = new Map<string, PaymentType>([
  ['pay', 'INTENT'],
  ['upi', 'INTENT'],
  ['mandate', 'MANDATE_INTENT'],
]);

interface IntentUrl {
  params: Record<string, string>;
  host: string;
  newUrl: string;
}

/** Fails on a text that is no address. One without a scheme gets the app's own. */
export function parseIntentUrl(text: string): IntentUrl {
  const newUrl = text.includes('://') ? text : `quorvel://${text}`;
  const { host, searchParams } = new URL(newUrl);
  return { params: Object.fromEntries(searchParams), host, newUrl };
}

/** Opens the payment that a link asks for; false when it asks for none. */
export function handleIntentUrl(url: unknown): boolean {
  if (typeof url !== 'string') return false;
  const service = new NavigationService();
  const paymentInitiatedFrom = service.currentRouteName;
  try {
    const { host, newUrl } = parseIntentUrl(url);
    const paymentType = paymentTypeBasedHost.get(host);
    if (!paymentType) return false;
    useUpiPayment
      .getState()
      .startPayment({ paymentData: { intentUrl: newUrl, paymentType }, paymentInitiatedFrom });
    service.navigate('UPIPayment');
    return true;
  } catch (error) {
    EventLogger.errorEvent({ pageName: paymentInitiatedFrom, methodName: 'handleIntentUrl', error });
    return false;
  }
}

let paidUrl: string | undefined;

/**
 * The same for the link that started the app. The phone names that link for as long as the app runs, but it
 * asks for one payment only.
 */
export async function handleIntent(): Promise<boolean> {
  const url = await links.launchUrl().catch(() => null);
  if (url === null || url === paidUrl || !handleIntentUrl(url)) return false;
  paidUrl = url;
  return true;
}
