import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
import { checkForKey } from '../../../core/helpers/lookups';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import type { Routes } from '../../../core/navigation/Routes';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { isPaid, lastBillWithOutstanding } from '../../../shared/cardBill/lastBill';
import { fetchBillToPay } from '../../../shared/cardBill/refetchBill';
import { repaymentOffers } from '../../../shared/repayment/repaymentOffers';
import { settlement, settlementDues } from '../../../shared/repayment/settlement';
import { THEME } from '../../../ui/theme/THEME';
import { emiOfferOf } from './emiOffer';
import { isOfferKind, offerData } from './offerData';

type Asked = Pick<
  NonNullable<Routes['OverdueConfirmAmount']>,
  'flowType' | 'amount' | 'expectedRemainingAmount' | 'payableRemainingAmount'
>;

const payable = (amount = 0) => ({
  title: 'Payable\nAmount',
  eventKey: 'Payable_Amount_Clicked',
  amount,
  color: THEME.state_success,
});
const remaining = (amount = 0) => ({
  title: 'Remaining\nAmount',
  eventKey: 'Remainig_Amount_Clicked',
  amount,
  color: THEME.bg_button,
});

/**
 * Returns the amounts that the customer can pay for a repayment offer. For a plan, these are the amount due now and the
 * total remaining amount.
 */
export function amountsOf({ amount, expectedRemainingAmount, payableRemainingAmount }: Asked) {
  const ofPlan = [payable(expectedRemainingAmount), remaining(payableRemainingAmount)];
  const isPlan = ofPlan.some((option) => option.amount > 0);
  return (isPlan ? ofPlan : [payable(amount)]).filter((option) => option.amount > 0);
}

/**
 * Returns the current amount of a repayment offer. After the customer has accepted the offer, the backend no longer
 * lists it, so the old `amount` is returned.
 */
function offeredAmount({ flowType = '', amount }: Asked, offers: unknown): number | undefined {
  const offer = checkForKey(flowType, offers, true);
  // Keeps the old amount for paying in parts (MULTISHOT_REPAYMENT_PLAN), because this amount depends on the tenure that
  // the customer has chosen.
  if (!offer || !isOfferKind(flowType) || flowType === 'MULTISHOT_REPAYMENT_PLAN') return amount;
  if (flowType === 'EMI' && emiOfferOf(offer)?.isPaidFirst === false) return 0;
  return offerData[flowType].tile(offer)?.amount ?? amount;
}

/**
 * Returns the current amounts of a repayment offer. Refetches them whenever the page comes to the front, because the
 * customer may have paid elsewhere.
 */
export function useOfferedAmounts(asked: Asked) {
  const isSettlement = !asked.amount;
  const bill = lastBillWithOutstanding.useData();
  const offers = repaymentOffers.useData();
  const settled = settlement.useData();
  const terms = isSettlement ? settled : offers;
  const read = () => {
    const readTerms = isSettlement ? settlement.refetch : repaymentOffers.refetch;
    Promise.all([fetchBillToPay(lastBillWithOutstanding), readTerms()]).catch(showStandardErrorToast);
  };
  useFocusEffect(read);
  useOnForeground(read);

  function now(): Asked {
    if (bill.data && isPaid(bill.data)) return {};
    if (!isSettlement) return { amount: offeredAmount(asked, offers.data?.offers) };
    if (!settled.data) return asked;
    const { next, rest } = settlementDues(settled.data);
    return { expectedRemainingAmount: next, payableRemainingAmount: rest };
  }
  const isLoading = bill.isLoading || terms.isLoading;
  return {
    amounts: isLoading ? [] : amountsOf(now()),
    isLoading,
    hasFailed: bill.hasFailed || terms.hasFailed,
    read,
    bill: bill.data,
    /**
     * True if the amounts are instalments of a running settlement and have been refetched. The instalments are then up to
     * date even if the bill isn't.
     */
    areInstalmentsNew: isSettlement && !settled.isLoading && !settled.hasFailed,
  };
}
