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

/** What the page that waits for a conversion's first payment is opened with, beside the plan. */
interface AwaitedPayment {
  madAmount?: number;
  callBalanceEmiApi: boolean;
}

interface BalanceEmi {
  /** An earlier conversion is being asked for. */
  isLoading: boolean;
  showBalanceEmiDrawer: boolean;
  /** As written: "₹ 45,000". */
  balanceEmiAmountEntered: string;
  handleConvertBalanceEmiDrawer: (
    navigation: Pick<ScreenNavigation, 'navigate' | 'isFocused'>,
    payment?: AwaitedPayment,
  ) => Promise<void>;
  closeBalanceEmiDrawer: () => void;
  processText: (typed: string) => void;
}

/** The way from any page to a bill that is paid in parts: how much of it, or the first payment still to be made. */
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
      // The customer may have gone elsewhere meanwhile.
      if (!navigation.isFocused()) return;
      if (!intent) {
        // An earlier conversion has just ended: what pages show of the bill is from before.
        if (!eligible) return refetchBill();
        // Each opening starts with the whole amount that may be converted.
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
