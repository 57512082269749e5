import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { WebSheet } from './WebSheet';

/** Only a card holder's page is about the customer. */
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
  /** Of the help for this step. */
  address: string;
  mobile: string;
}

/** The backend's help for a step of the application. */
export const HelpWebView = ({ address, mobile, ...sheet }: HelpWebViewProps) => (
  <WebSheet {...sheet} title="Onboarding Assistant" url={helpPageUrl(address, mobile)} closesOnError />
);
