/*
 * Shows the spending since the last bill when there is no bill to pay, with a button to invite a
 * friend or to pay.
 */
import { type BillCardProps, follow, payOrInvite } from '../payOrInvite';
import { BillButton } from './BillButton';
import { BillCard } from './BillCard';

const texts: Record<string, string> = {
  GENERATED_NO_SPENDS: 'You spent nothing last month, so there is no bill.',
  GENERATED_NO_DUES: 'There is nothing to pay on your last bill.',
};

/** No bill to pay: what was spent so far, and a friend to invite where nothing is owed. */
export function NotGeneratedFullyReferralComp(props: BillCardProps) {
  const { navigation, billLastStatus } = props;
  // Decides the title, the button's text and its target together, so that they can't contradict
  // each other.
  const press = payOrInvite(props);
  const state = billLastStatus?.billedSummary?.statementState ?? '';
  const spent = billLastStatus?.currentOutstanding?.coTotal ?? 0;
  // A state listed in `texts` gets "No dues" and its own sentence. For others the badge says "No
  // bill yet" and the text announces the first bill.
  return (
    <BillCard
      title={press === 'invite' ? 'Nothing to pay' : 'Spent so far'}
      badge={{ text: state in texts ? 'No dues' : 'No bill yet', tone: 'good' }}
      amount={spent}
      text={texts[state] ?? 'Your first bill comes at the end of your billing month.'}
    >
      <BillButton
        text={press === 'invite' ? 'Invite a friend' : 'Pay now'}
        onPress={() => follow(navigation, press, 'payNowButton')}
      />
    </BillCard>
  );
}
