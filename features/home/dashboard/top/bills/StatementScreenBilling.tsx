/*
 * Shows a bill with its amount and due date, a button to pay, and a second one for a reminder.
 */
import { type BillCardProps, follow, payOrInvite } from '../payOrInvite';
import { setBillReminder } from '../setBillReminder';
import { BillButton } from './BillButton';
import { BillCard } from './BillCard';
import { dueBadge, dueOf, dueText } from './dues';

/** A new bill: pay it now, or be reminded on the day. */
export function StatementScreenBilling(props: BillCardProps) {
  const bill = props.billLastStatus?.billedSummary ?? {};
  // Without a due date there is no day to remind of, so only "Pay now" is left.
  return (
    <BillCard title="Total due" badge={dueBadge(bill)} amount={dueOf(bill)} text={dueText(bill)}>
      <BillButton text="Pay now" onPress={() => follow(props.navigation, payOrInvite(props), 'card')} />
      {bill.dueDate && <BillButton text="Remind me" isSecond onPress={() => setBillReminder(bill)} />}
    </BillCard>
  );
}
