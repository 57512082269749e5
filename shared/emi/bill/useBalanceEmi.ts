import { showErrorToast } from '../../../core/errors/showErrorToast';
import { handleAmountWithCommasAndCurrency } from '../../../core/helpers/money';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { getMoney } from '../../../ui/money/getMoney';
import { refetchBill } from '../../cardBill/refetchBill';
import { balanceEmiIntent } from '../balanceEmiIntent';
import { balanceEmiPlan } from '../balanceEmiPlan';
import { emiCharges } from '../emiCharges';

/** Navigation parameters of the first payment's page, in addition to the plan. */
interface AwaitedPayment {
  madAmount?: number;
  callBalanceEmiApi: boolean;
}

interface BalanceEmi {
  /** True while the app checks for an earlier conversion. */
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

/** Opens the conversion of the bill from any page: the sheet for the amount, or the page of a pending first payment. */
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
      // The customer may have left the page while the request was pending.
      if (!navigation.isFocused()) return;
      if (!intent) {
        // The earlier conversion has just ended, so the displayed bill is outdated.
        if (!eligible) return refetchBill();
        // The initial value is the maximum amount.
        set({ showBalanceEmiDrawer: true, balanceEmiAmountEntered: getMoney(maxEligibleAmt, true) });
        return;
      }
      const { status: paymentStatus, requestData } = intent;
      const paymentInformation = {
        paymentStatus,
        requestData,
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
