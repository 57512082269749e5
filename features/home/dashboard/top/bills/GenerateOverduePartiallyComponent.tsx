/*
 * Shows an unpaid bill with its amount, badge and details, all derived from the same summary. The
 * card and its button can lead to different places, because each asks its own function.
 */
import { type BillCardProps, cardPress, follow, payOrInvite } from '../payOrInvite';
import { BillButton } from './BillButton';
import { BillCard } from './BillCard';
import { dueBadge, dueOf, dueText } from './dues';

/** A bill that is late, or paid in part. */
export function GenerateOverduePartiallyComponent(props: BillCardProps) {
  const { navigation } = props;
  // Without a summary the card still renders, titled "Total due" and with no badge.
  const bill = props.billLastStatus?.billedSummary ?? {};
  return (
    <BillCard
      title={bill.repayments ? 'Left to pay' : 'Total due'}
      badge={dueBadge(bill)}
      amount={dueOf(bill)}
      text={dueText(bill)}
      onPress={() => follow(navigation, cardPress(props), 'card')}
    >
      <BillButton text="Pay now" onPress={() => follow(navigation, payOrInvite(props), 'card')} />
    </BillCard>
  );
}
