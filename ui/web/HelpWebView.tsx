import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { WebSheet } from './WebSheet';

/**
 * Returns the URL of the help page. If the customer has a card, the URL also contains their token and mobile number.
 */
function helpPageUrl(address: string, mobile: string): string {
  const { cardHolderToken } = GLOBAL_DATA;
  if (cardHolderToken === null) return address;
  const query = `customer_no=${encodeURIComponent(cardHolderToken)}`;
  const number = mobile && `&mobile_no=${encodeURIComponent(mobile)}`;
  return `${address}${address.includes('?') ? '&' : '?'}${query}${number}`;
}

interface HelpWebViewProps {
  isVisible: boolean;
  close: () => void;
  /** URL of the help page for the current step of the application. */
  address: string;
  mobile: string;
}

/** Shows the help page for a step of the card application. */
export const HelpWebView = ({ address, mobile, ...sheet }: HelpWebViewProps) => (
  <WebSheet {...sheet} title="Onboarding Assistant" url={helpPageUrl(address, mobile)} closesOnError />
);
