import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { isPaid, lastBill } from '../../../shared/cardBill/lastBill';
import { refetchBill } from '../../../shared/cardBill/refetchBill';
import { balanceEmiIntent } from '../../../shared/emi/balanceEmiIntent';
import { type RepaymentOfferKind, RepaymentOfferState } from '../../../shared/repayment/RepaymentOfferState';
import { repaymentOffers } from '../../../shared/repayment/repaymentOffers';
import { billedOutstanding } from '../lateBill';
import { getLattestStage } from './getLattestStage';
import { shownOffers } from './offerData';

/** Kinds of repayment plans that become active as soon as the down payment has arrived. */
const plans: readonly unknown[] = [
  'MULTISHOT_REPAYMENT_PLAN',
  'NOIMPACT_REPAYMENT_PLAN',
  'ONESHOT_REPAYMENT_PLAN',
];

export type OffersView =
  | { is: 'none' }
  | { is: 'paid' }
  /** The customer still has to make the down payment before the bill is converted into EMIs. */
  | { is: 'awaiting'; intent: NonNullable<Awaited<ReturnType<typeof balanceEmiIntent.fetch>>> }
  /** A repayment plan is active. */
  | {
      is: 'availed';
      plan: { Tad: number; monthlyAmount?: number; term?: number; Msg?: string; redirectType: 'availed' };
    }
  | { is: 'offers'; kinds: RepaymentOfferKind[]; expanded: RepaymentOfferKind | null };

/**
 * Decides what customers see when they open the offers for an overdue bill. Refetches the bill, because the customer
 * may have paid it elsewhere.
 */
export async function openOffers(): Promise<OffersView> {
  const intent = await balanceEmiIntent.fetch();
  if (intent) return { is: 'awaiting', intent };

  const [bill, { offers, offersCount }] = await Promise.all([lastBill.refetch(), repaymentOffers.refetch()]);
  if (isPaid(bill)) {
    // Updates the home page, which may still show the offers.
    refetchBill();
    return { is: 'paid' };
  }
  const kinds = shownOffers(offers);
  for (const kind of Object.keys(offers))
    if (!kinds.some((each) => each === kind))
      sendErrorToFirebase(`The repayment offer ${kind} has no amount`);
  if (kinds.length === 0 || offersCount < 1) return { is: 'none' };
  const withoutEmi = kinds.filter((kind) => kind !== 'EMI');
  const stage = await getLattestStage().catch((error) => {
    if (isSessionExpired(error)) throw error;
    sendErrorToFirebase(`Error in getLattestStage ${error}`);
  });
  // The app couldn't load which offer the customer has accepted. Hides the EMI offer, because the customer may already
  // have accepted another offer.
  if (!stage) return { is: 'offers', kinds: withoutEmi, expanded: withoutEmi[0] ?? null };

  const { downPaymentReceived, offer, amount, term, message } = stage;
  if (downPaymentReceived === 1 && plans.includes(offer))
    return {
      is: 'availed',
      plan: { Tad: billedOutstanding(), monthlyAmount: amount, term, Msg: message, redirectType: 'availed' },
    };
  if (!offer || !Object.hasOwn(offers, offer)) {
    RepaymentOfferState.latestStagestate = null;
    return { is: 'offers', kinds, expanded: kinds[0] ?? null };
  }

  RepaymentOfferState.latestStagestate = { downPaymentReceived, offer, amount, term };
  const agreed = withoutEmi.find((kind) => kind === offer);
  return { is: 'offers', kinds: withoutEmi, expanded: agreed ?? withoutEmi[0] ?? null };
}
