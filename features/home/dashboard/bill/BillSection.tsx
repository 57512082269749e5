import { useShallow } from 'zustand/react/shallow';
import type { ScreenNavigation } from '../../../../core/navigation/useNavigation';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { getLastBillStatus } from '../data/lastBill';
import { useHomeTab } from '../data/useHomeTab';
import { RepaymentSection } from '../repayment/RepaymentSection';
import { BalanceEmiBanner } from './BalanceEmiBanner';
import { BillButton, BillCard, BillCardLoader } from './BillCard';
import { StatementCard } from './StatementCard';

/** What is owed, and the ways to pay it. */
export function BillSection({ navigation }: { navigation: ScreenNavigation }) {
  const { isLoading, billLastStatus, referralData } = useHomeTab(
    useShallow((state) => ({
      isLoading: state.showBillPlaceholder,
      billLastStatus: state.billLastStatus,
      referralData: state.referralData,
    })),
  );
  const isPrimary = useSession((data) => data.relationshipLevel) === 0;

  // A refresh reads the bill for everybody, but it isn't theirs.
  if (!isPrimary)
    return (
      <BillCard
        title="Your add-on card"
        text="What you spend is on the bill of the person who gave you this card."
      />
    );
  if (isLoading) return <BillCardLoader />;
  if (!billLastStatus)
    return (
      <BillCard title="Your bill" text="It is not available right now. Nothing about it has changed.">
        <BillButton text="Try again" isSecond onPress={tryAgain} />
      </BillCard>
    );
  return (
    <>
      <StatementCard navigation={navigation} billLastStatus={billLastStatus} referralData={referralData} />
      <RepaymentSection navigation={navigation} />
      <BalanceEmiBanner navigation={navigation} madAmount={billLastStatus.billedSummary?.mad} />
    </>
  );
}

function tryAgain(): void {
  useHomeTab.setState({ showBillPlaceholder: true });
  getLastBillStatus();
}
