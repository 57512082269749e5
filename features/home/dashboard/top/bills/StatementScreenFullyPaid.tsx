/*
 * Shows the outstanding amount after a paid bill, with a button to pay it early.
 */
import { writtenDay } from '../billDays';
import { type BillCardProps, follow } from '../payOrInvite';
import { BillButton } from './BillButton';
import { BillCard, BillCardLoader } from './BillCard';

/** Nothing is due, but what was spent since can be paid already. */
export function StatementScreenFullyPaid({ navigation, billLastStatus, referralData }: BillCardProps) {
  // Waits for `referralData` too, although only its presence matters here.
  if (!billLastStatus || !referralData) return <BillCardLoader />;
  const { coTotal, updatedAt } = billLastStatus.currentOutstanding ?? {};
  const amount = coTotal ?? 0;
  // Undefined if the date is missing or incomplete, and then the card gets no text about the
  // update.
  const updated = writtenDay(updatedAt);
  // "Details" is left out when the amount is 0 or unknown, because an unknown amount is also
  // treated as 0.
  return (
    <BillCard
      title="Current Outstanding"
      badge={{ text: 'Bill paid', tone: 'good' }}
      amount={amount}
      text={updated && `Last Updated on ${updated}`}
    >
      <BillButton text="Pay Now" onPress={() => follow(navigation, 'pay', 'payNowButton')} />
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
