import type { TopTabsProps } from '../../core/navigation/Routes';
import { useUpiManagement } from '../../shared/upi/useUpiManagement';
import { TopTabs } from '../../ui/navigation/TopTabs';

const card = { name: 'card', label: 'Quorvel Credit Card' } as const;
const upi = { name: 'UPITransactionList', label: 'UPI' } as const;

/** The head of the insights. Whoever has no UPI sees the card's alone. */
export default function AnalysisTabBar(props: TopTabsProps) {
  const hasUpi = useUpiManagement((state) => state.upiDashboardUiState === 'CONTENT');
  return <TopTabs {...props} tabs={hasUpi ? [card, upi] : [card]} />;
}
