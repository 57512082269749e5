import { links } from '../../../platform/links';
import { takeWaitingPayment } from '../../../shared/links/arrivingLinks';
import { handleIntentUrl } from '../../../shared/links/handleIntentUrl';

let paidUrl: string | null = null;

/**
 * After a sign-in: opens the payment for which the link asks that came last. The phone names the link that started the
 * app for as long as the app runs, but that asks for one payment only.
 */
export async function handleIntent(): Promise<boolean> {
  const launchUrl = await links.launchUrl().catch(() => null);
  const url = takeWaitingPayment() ?? (launchUrl === paidUrl ? null : launchUrl);
  if (url === null || !(await handleIntentUrl(url))) return false;
  paidUrl = launchUrl;
  return true;
}
