import { GLOBAL_DATA, UNKNOWN_NUMBER } from '../../../core/session/GLOBAL_DATA';
import { WebSheet } from '../../../ui/web/WebSheet';

interface AssistantSheetProps {
  isVisible: boolean;
  close: () => void;
  /** The page of the help for this step. */
  address: string;
}

/** The page is told whom it helps. */
function pageFor(address: string): string {
  const { cardHolderToken, mobileNumber } = GLOBAL_DATA;
  const facts = [
    cardHolderToken && `customer_no=${encodeURIComponent(cardHolderToken)}`,
    mobileNumber !== UNKNOWN_NUMBER && mobileNumber && `mobile_no=${encodeURIComponent(mobileNumber)}`,
  ].filter(Boolean);
  if (facts.length === 0) return address;
  return `${address}${address.includes('?') ? '&' : '?'}${facts.join('&')}`;
}

/** The help for an applicant's step. */
export const AssistantSheet = ({ address, ...sheet }: AssistantSheetProps) => (
  <WebSheet {...sheet} title="Onboarding Assistant" url={pageFor(address)} closesOnError />
);
