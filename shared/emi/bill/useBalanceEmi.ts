import { showErrorToast } from '../../../core/errors/showErrorToast';
import { amountAt, handleAmountWithCommasAndCurrency } from '../../../core/helpers/money';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { getMoney } from '../../../ui/money/getMoney';
import { refetchBill } from '../../cardBill/refetchBill';
import { balanceEmiIntent } from '../balanceEmiIntent';
import { balanceEmiPlan } from '../balanceEmiPlan';
import { planIdAt } from '../conversion/PreConversionData';
import { purchaseIdOf } from '../conversion/paidPlans';
import { emiCharges } from '../emiCharges';

/** Parameters for the page where the customer makes the down payment. */
interface AwaitedPayment {
  madAmount?: number;
  callBalanceEmiApi: boolean;
}

interface BalanceEmi {
  /** True while the app checks if the customer has already started a conversion. */
  isLoading: boolean;
  showBalanceEmiDrawer: boolean;
  /** Amount as it is displayed, for example "₹ 45,000". */
  balanceEmiAmountEntered: string;
  handleConvertBalanceEmiDrawer: (
    navigation: Pick<ScreenNavigation, 'navigate' | 'isFocused'>,
    payment?: AwaitedPayment,
  ) => Promise<void>;
  closeBalanceEmiDrawer: () => void;
  processText: (typed: string) => void;
}

/**
 * Starts the conversion of the bill to EMIs from any page. Opens the sheet where the customer enters the amount. If the
 * customer has already chosen an EMI plan, opens the page for the down payment instead.
 */
export const useBalanceEmi = createSessionStore<BalanceEmi>((set, get) => ({
  isLoading: false,
  showBalanceEmiDrawer: false,
  balanceEmiAmountEntered: '',

  async handleConvertBalanceEmiDrawer(navigation, payment) {
    if (get().isLoading) return;
    set({ isLoading: true });
    emiCharges.fetchIfNeeded();
    try {
      const intent = await balanceEmiIntent.fetch();
      const { eligible, maxEligibleAmt = 0, downPaymentAmt: madAmount } = balanceEmiPlan.getData() ?? {};
      if (!navigation.isFocused()) return;
      if (!intent) {
        // The backend doesn't allow the conversion to EMIs any more, so the bill that the page shows is outdated.
        if (!eligible) return refetchBill();
        set({ showBalanceEmiDrawer: true, balanceEmiAmountEntered: getMoney(maxEligibleAmt, true) });
        return;
      }
      const { status: paymentStatus, requestData } = intent;
      const amount = amountAt('amount', requestData) ?? 0;
      const txnId = purchaseIdOf({ planId: planIdAt('planId', requestData), amount });
      const paymentInformation = {
        paymentStatus,
        requestData: { ...requestData, ...(txnId && { txnId }) },
        ...(payment ?? { madAmount, callBalanceEmiApi: false }),
      };
      navigation.navigate('PaymentConfirmation', { paymentInformation });
    } catch (error) {
      sendErrorToFirebase(`Error in getIntent in useBalanceEmi ${error}`);
      if (navigation.isFocused())
        showErrorToast(error, {}, 'Something went wrong. Please try again later!', 'long');
    } finally {
      set({ isLoading: false });
    }
  },

  closeBalanceEmiDrawer: () => set({ showBalanceEmiDrawer: false }),

  processText: (typed) =>
    set(({ balanceEmiAmountEntered: before }) => ({
      balanceEmiAmountEntered: handleAmountWithCommasAndCurrency(typed, before),
    })),
}));
