import type { AppNavigation } from '../../../../core/navigation/AppNavigation';
import { analytics } from '../../../../platform/analytics';
import type { BillLastStatus } from '../../../../shared/cardBill/lastBill';

export interface BillCardProps {
  navigation: Pick<AppNavigation, 'navigate'>;
  billLastStatus: BillLastStatus;
  /** Customer's referral programme. Null while the programme is loading. */
  referralData: { referralActive?: boolean } | null;
}

type BillPress = 'pay' | 'invite' | 'statement';

const withoutDues = ['GENERATED_NO_SPENDS', 'GENERATED_NO_DUES'];
const settled = ['NOT_GENERATED', 'FULLY_PAID', 'GENERATED_FULLY_PAID'];

const stateOf = ({ billLastStatus }: BillCardProps) => billLastStatus.billedSummary?.statementState ?? '';

/**
 * Returns what the main button on the bill card does: invite a friend if the customer owes nothing and the referral
 * programme is active, otherwise pay.
 */
export function payOrInvite(card: BillCardProps): BillPress {
  const mayInvite = card.referralData?.referralActive === true;
  return mayInvite && withoutDues.includes(stateOf(card)) ? 'invite' : 'pay';
}

/** Returns what a press on the bill card itself does. If there is no new bill to pay, the press opens the statement. */
export function cardPress(card: BillCardProps): BillPress {
  const state = stateOf(card);
  return !state || settled.includes(state) ? 'statement' : payOrInvite(card);
}

export function follow(
  navigation: BillCardProps['navigation'],
  press: BillPress,
  category: 'card' | 'payNowButton',
): void {
  analytics.event(press === 'invite' ? 'Action_DashBoardReferInvite' : 'Action_DashBoardPay', { category });
  if (press === 'invite') navigation.navigate('ReferralProgram');
  else navigation.navigate(press === 'pay' ? 'ConfirmAmount' : 'QuorvelStatement');
}
