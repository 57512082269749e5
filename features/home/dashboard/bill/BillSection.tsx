import { useEffect } from 'react';
import type { ScreenNavigation } from '../../../../core/navigation/useNavigation';
import { useIsMainHolder } from '../../../../core/session/cardHolder';
import { isOverdue, lastBill, minimumDueOf } from '../../../../shared/cardBill/lastBill';
import { balanceEmiIntent } from '../../../../shared/emi/balanceEmiIntent';
import { BalanceEmiBanner } from '../../../../shared/emi/bill/BalanceEmiBanner';
import { BillButton, BillCard, BillCardLoader } from '../../../../shared/home/dashboard/bill/BillCard';
import { lateBillHelp } from '../../../../shared/repayment/lateBillHelp';
import { referralProgramme } from '../../../../shared/rewards/referral/referralProgramme';
import { QueryContent } from '../../../../ui/placeholders/QueryContent';
import { RepaymentSection } from '../repayment/RepaymentSection';
import { StatementCard } from './StatementCard';

const noProgramme = {};

export function BillSection({ navigation }: { navigation: ScreenNavigation }) {
  const { data: bill, hasFailed } = lastBill.useData();
  const isHelpKnown = lateBillHelp.useData((help) => help.data !== undefined || help.hasFailed);
  const referralData = referralProgramme.useData(({ data = null, hasFailed }) =>
    hasFailed ? noProgramme : data,
  );
  const isMainHolder = useIsMainHolder();
  useEffect(() => {
    // For each new bill, checks whether the customer has asked to convert it to EMIs.
    if (bill && isMainHolder) balanceEmiIntent.fetchIfNeeded();
  }, [bill, isMainHolder]);

  // Family members don't see the bill, because only the main card holder pays it.
  if (!isMainHolder)
    return <BillCard title="Your add-on card" text="Your spends are added to the main card holder’s bill." />;
  if (!bill && hasFailed)
    return (
      <BillCard title="Your bill" text="We can’t show your bill right now. Please try again.">
        <BillButton text="Try again" isSecond onPress={tryAgain} />
      </BillCard>
    );
  if (!bill || (isOverdue(bill) && !isHelpKnown)) return <BillCardLoader />;
  return (
    <>
      {/*
       * Warns the customer if the bill couldn't be refetched. The displayed bill may already be paid, and the customer
       * could pay it twice.
       */}
      <QueryContent what="your bill" hasFailed={hasFailed} onRetry={tryAgain} placeholder={null}>
        <StatementCard navigation={navigation} billLastStatus={bill} referralData={referralData} />
      </QueryContent>
      <RepaymentSection navigation={navigation} />
      <BalanceEmiBanner
        navigation={navigation}
        pageName="DashboardHome"
        action="HomepageBalanceEmiClick"
        screenName="HelperForDashboard"
        payment={{ madAmount: minimumDueOf(bill.billedSummary ?? {}), callBalanceEmiApi: true }}
      />
    </>
  );
}

function tryAgain(): void {
  lastBill.fetchIfNeeded();
  lateBillHelp.fetchIfNeeded();
}
