/*
 * Builds the address of the help page, adding the customer's details only if the session has a
 * card holder token.
 */
import { API_URLS } from '../../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';

/** Only a card holder's page is about the customer. */
export function helpPageUrl(mobile: string): string {
  const { onBoardingAssistantEmail: address } = API_URLS;
  const { cardHolderToken } = GLOBAL_DATA;
  if (cardHolderToken === null) return address;
  const query = `customer_no=${encodeURIComponent(cardHolderToken)}`;
  const number = mobile && `&mobile_no=${encodeURIComponent(mobile)}`;
  // If the address already contains `?x=1`, the result continues with `&customer_no=`.
  return `${address}${address.includes('?') ? '&' : '?'}${query}${number}`;
}
