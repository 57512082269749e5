import type { TopTabsProps } from '../../core/navigation/Routes';
import { useUpiManagement } from '../../shared/upi/useUpiManagement';
import { TopTabs } from '../../ui/navigation/TopTabs';

const card = { name: 'card', label: 'Quorvel Credit Card' } as const;
const upi = { name: 'UPITransactionList', label: 'UPI' } as const;

const hasUpi = ({ upiDashboardUiState }: { upiDashboardUiState: string }) =>
  upiDashboardUiState === 'CONTENT';

export const swipedTabs = () => (hasUpi(useUpiManagement.getState()) ? [card.name, upi.name] : []);

/** Tabs at the top of the spending analysis. Customers without UPI only see the tab for the card. */
export default function AnalysisTabBar(props: TopTabsProps) {
  const tabs = useUpiManagement(hasUpi) ? [card, upi] : [card];
  return <TopTabs {...props} tabs={tabs} />;
}
