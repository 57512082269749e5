import type { TopTabsProps } from '../../../core/navigation/Routes';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { eligibleTransactions } from '../../../shared/emi/eligibleTransactions';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { TopTabs } from '../../../ui/navigation/TopTabs';

const tabs = [
  { name: 'DashBoardEmi', label: 'Home' },
  { name: 'EmiOffersDashboard', label: 'Calculator' },
] as const;

export default function EmiTabBar(props: TopTabsProps) {
  const navigation = useNavigation();
  const leave = () => {
    // Invalidates the transactions that can be converted to EMIs, so that the next visit loads them again.
    eligibleTransactions.invalidate();
    navigation.goBack();
  };
  return (
    <>
      <TopHeader text="My EMI" onBackPress={leave} paddingBottom={false} />
      <TopTabs {...props} tabs={tabs} />
    </>
  );
}
