/*
 * Shows the onboarding help in a web sheet whose address is worked out on each render from the
 * session's token and the `mobile` it is given.
 */
import { API_URLS } from '../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { WebSheet } from '../../../ui/web/WebSheet';
import type { SheetProps } from './EmailSheet';

/** Only a card holder's page is about the customer. */
function helpPageUrl(mobile: string): string {
  const { onBoardingAssistantEmail: address } = API_URLS;
  const { cardHolderToken } = GLOBAL_DATA;
  if (cardHolderToken === null) return address;
  const query = `customer_no=${encodeURIComponent(cardHolderToken)}`;
  // An empty `mobile` makes `number` an empty string too, so the parameter is left out instead of
  // being sent blank.
  const number = mobile && `&mobile_no=${encodeURIComponent(mobile)}`;
  return `${address}${address.includes('?') ? '&' : '?'}${query}${number}`;
}

/** The help for this step. */
export const HelpWebView = ({ mobile, ...sheet }: SheetProps & { mobile: string }) => (
  <WebSheet {...sheet} title="Onboarding Assistant" url={helpPageUrl(mobile)} closesOnError />
);
