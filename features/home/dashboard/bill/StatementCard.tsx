import { writtenDay } from '../../../../core/helpers/dayRecords';
import { analytics } from '../../../../platform/analytics';
import { dueOf } from '../../../../shared/cardBill/lastBill';
import { BillButton, BillCard, BillCardLoader } from '../../../../shared/home/dashboard/bill/BillCard';
import { dueBadge, dueTitle, progressText, withoutBill } from '../../../../shared/home/dashboard/bill/dues';
import { SettledBill } from '../../../../shared/home/dashboard/bill/SettledBill';
import { canBeReminded, setBillReminder } from '../../../../shared/repayment/bill/setBillReminder';
import { namedOutstanding } from '../../../../shared/repayment/namedOutstanding';
import { openSettlementPayment, useSettledDues } from '../../../../shared/repayment/settlement';
import { type BillCardProps, cardPress, follow, payOrInvite } from './payOrInvite';

/**
 * Chooses the `BillCard` that fits the bill's status, for example for an overdue bill. If the status is unknown, the
 * customer can still pay the bill.
 */
export function StatementCard(props: BillCardProps) {
  const { statementState, repayments } = props.billLastStatus.billedSummary ?? {};
  const dues = useSettledDues(props.billLastStatus);
  if (dues) {
    const pay = () => {
      analytics.event('Action_DashBoardPay', { category: 'card' });
      openSettlementPayment(props.navigation.navigate, dues);
    };
    return (
      <SettledBill
        bill={props.billLastStatus.billedSummary}
        dues={dues}
        onPay={pay}
        onStatement={() => openStatement(props)}
      />
    );
  }
  switch (statementState) {
    case 'FULLY_PAID':
    case 'GENERATED_FULLY_PAID':
      return <StatementScreenFullyPaid {...props} />;
    case undefined:
    case 'NOT_GENERATED':
    case 'GENERATED_NO_SPENDS':
    case 'GENERATED_NO_DUES':
      return <NotGeneratedFullyReferralComp {...props} />;
    case 'GENERATED':
      if (!repayments) return <StatementScreenBilling {...props} />;
  }
  return <GenerateOverduePartiallyComponent {...props} />;
}

const openStatement = ({ navigation }: BillCardProps) => navigation.navigate('QuorvelStatement');

/** Shows an unpaid bill before its due date, with buttons to pay and to set a reminder. */
function StatementScreenBilling(props: BillCardProps) {
  const bill = props.billLastStatus.billedSummary ?? {};
  return (
    <BillCard
      title={dueTitle(bill)}
      badge={dueBadge(bill)}
      amount={dueOf(bill)}
      text={progressText(bill)}
      onStatement={() => openStatement(props)}
    >
      <BillButton text="Pay Now" onPress={() => follow(props.navigation, payOrInvite(props), 'card')} />
      {canBeReminded(bill) && (
        <BillButton
          text="Remind me"
          isSecond
          onPress={() => setBillReminder(bill, { pageName: 'QuorvelStatement' })}
        />
      )}
    </BillCard>
  );
}

/** Shows a bill that is overdue or partly paid. */
function GenerateOverduePartiallyComponent(props: BillCardProps) {
  const { navigation } = props;
  const bill = props.billLastStatus.billedSummary ?? {};
  return (
    <BillCard
      title={dueTitle(bill)}
      badge={dueBadge(bill)}
      amount={dueOf(bill)}
      text={progressText(bill)}
      onPress={() => follow(navigation, cardPress(props), 'card')}
      onStatement={() => openStatement(props)}
    >
      <BillButton text="Pay Now" onPress={() => follow(navigation, payOrInvite(props), 'card')} />
    </BillCard>
  );
}

/** Shows that the bill is fully paid. Below, the customer can pay for new purchases in advance. */
function StatementScreenFullyPaid({ navigation, billLastStatus, referralData }: BillCardProps) {
  if (!referralData) return <BillCardLoader />;
  const { coTotal, updatedAt } = billLastStatus.currentOutstanding ?? {};
  const amount = coTotal ?? 0;
  const updated = writtenDay(updatedAt);
  return (
    <BillCard
      {...namedOutstanding('Current Outstanding', amount)}
      badge={{ text: 'Bill paid', tone: 'good' }}
      text={updated && `Last Updated on ${updated}`}
    >
      <BillButton
        text={amount < 0 ? 'Pay in advance' : 'Pay Now'}
        // Uses a less prominent button if the customer owes nothing.
        isQuiet={amount <= 0}
        onPress={() => follow(navigation, 'pay', 'payNowButton')}
      />
      {amount !== 0 && (
        <BillButton
          text="Details"
          isSecond
          onPress={() => navigation.navigate('BillingDetails', { billSummary: billLastStatus })}
        />
      )}
    </BillCard>
  );
}

/**
 * Bill card for customers who have no bill due. Shows how much they have spent so far, with a button to pay this amount
 * early or to invite a friend.
 */
function NotGeneratedFullyReferralComp(props: BillCardProps) {
  const { navigation, billLastStatus } = props;
  const press = payOrInvite(props);
  const isInviting = press === 'invite';
  const { statementState: state = 'NOT_GENERATED' } = billLastStatus.billedSummary ?? {};
  const hasBill = state !== 'NOT_GENERATED';
  const amount = billLastStatus.currentOutstanding?.coTotal ?? 0;
  // A negative amount means that the customer has paid in advance.
  const owesNothing = amount <= 0;
  return (
    <BillCard
      {...namedOutstanding(owesNothing ? 'Nothing to pay' : 'You’ve spent so far', amount)}
      badge={{ text: hasBill ? 'No dues' : 'No bill yet', tone: 'good' }}
      text={withoutBill[state] ?? withoutBill.NOT_GENERATED}
    >
      <BillButton
        text={isInviting ? 'Invite a friend' : owesNothing ? 'Pay in advance' : 'Pay Now'}
        isSecond={owesNothing && !isInviting}
        onPress={() => follow(navigation, press, 'payNowButton')}
      />
    </BillCard>
  );
}
