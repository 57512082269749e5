import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { stringAt } from '../../core/helpers/lookups';
import { serverTime } from '../../core/helpers/serverTime';
import { sleep } from '../../core/helpers/sleep';
import type { ScreenNavigation } from '../../core/navigation/useNavigation';
import { dropAfterSignOut } from '../../core/session/dropAfterSignOut';
import { createSessionStore } from '../../core/stores/createSessionStore';
import { sounds } from '../../platform/sounds';
import { toast } from '../../platform/toast';
import { ConfigManager } from '../card/ConfigManager';
import { RupayActivation } from '../card/rupay/RupayActivation';
import { refetchBill } from '../cardBill/refetchBill';
import { mayPay, type PayAgainQuestion } from '../payOnce/mayPay';
import type { PaymentResult } from './bridge/payments';
import { hasLeftSdk, leftBefore } from './bridge/runOnSdk';
import { removeVpaAccounts } from './bridge/sessionToken';
import { type AccountChoice, isLite } from './linking/AccountLinking';
import { useAccountLinking } from './linking/useAccountLinking';
import { LITE_CAP } from './lite/liteAmounts';
import { useUpiLite } from './lite/useUpiLite';
import { accountFor, optionsFor, withSelected } from './payment/accountFor';
import { getAccounts } from './payment/getAccounts';
import { getWayBack } from './payment/getWayBack';
import { isSameAs, openPayments, orderOf } from './payment/openPayments';
import { openStatus } from './payment/openStatus';
import type { PaymentRequest } from './payment/PaymentRequest';
import { payAndGetStatus } from './payment/payAndGetStatus';
import { type PaymentInfo, UPIPayment } from './payment/UPIPayment';
import { getAmountNumber } from './payment/upiAmounts';
import { usePinSetModal } from './pin/usePinSetModal';
import { useQuorvelUpi } from './useQuorvelUpi';

interface UpiPaymentData extends PaymentRequest {
  /** Of the request; what comes for an earlier one is dropped. */
  requestNo: number;
  /** "MANDATE": the SDK's own page shows what is asked for. */
  infoUiState: 'LOADING' | 'CONTENT' | 'MANDATE';
  /** What is known of the payee, and what the customer has entered. */
  paymentInfo: Partial<PaymentInfo> & Pick<PaymentInfo, 'amountEditable'>;
  accountsUiState: 'LOADING' | 'CONTENT' | 'ERROR';
  vpaAccounts: readonly AccountChoice[];
  selectedAccount?: AccountChoice;
  /** Money is on its way: a second press does nothing. */
  isPaying: boolean;
  /** The same is paid already, or may be. */
  question: PayAgainQuestion | null;
  /** The customer knows how the payment ended, so its page has nothing more to show. */
  isOver: boolean;
  /** The choice of the account is open. */
  isAccountInfoModal: boolean;
  errorModalState: 'DEFAULT' | 'CONTENT';
  /** Why the payment, or the choice of an account, can't go on. */
  error: { header: string; subHeader: string };
  /** A request for money is being paid over the list of them. */
  upiCollectModalState: 'DEFAULT' | 'CONTENT';
}

interface UpiPaymentStore extends UpiPaymentData {
  changeState(changes: Partial<UpiPaymentData>): void;
  changePaymentInfo(changes: Partial<PaymentInfo>): void;
  /** Puts a new request in the place of whatever the last payment left; what is still on its way for that one is dropped. */
  beginPayment(request: PaymentRequest): void;
  /** Reads who is to be paid and from which accounts. */
  startProcess(): Promise<void>;
  /** The SDK lists the accounts anew. */
  refreshAccounts(): Promise<void>;
  onAccountSelect(account: AccountChoice): void;
  /**
   * Pays what stands on the screen and opens the page that tells how it ended. A customer who may have paid the same
   * before is asked first.
   */
  startPayment(navigation: ScreenNavigation): Promise<void>;
  /** The page is left. A payment that waits for its PIN already stays what it is; any other one isn't made. */
  leave(): void;
  resetState(): void;
}

const initialState: Omit<UpiPaymentData, 'requestNo'> = {
  paymentData: {},
  paymentInitiatedFrom: undefined,
  typed: undefined,
  infoUiState: 'LOADING',
  paymentInfo: { amountEditable: true },
  accountsUiState: 'LOADING',
  vpaAccounts: [],
  selectedAccount: undefined,
  isPaying: false,
  question: null,
  isOver: false,
  isAccountInfoModal: false,
  errorModalState: 'DEFAULT',
  error: { header: '', subHeader: '' },
  upiCollectModalState: 'DEFAULT',
};

/** The longest time in milliseconds that a small payment waits for the balance of UPI Lite. */
const WAITS_FOR_LITE = 4000;

const failureTexts = (error: unknown) => ({
  header: stringAt('data.header', error) ?? 'Something went wrong',
  subHeader: stringAt('data.subHeader', error) ?? 'Please try again after sometime.',
});
/** Only where the payee still leaves it to the customer. */
const withTyped = (info: PaymentInfo, { amount, note }: PaymentRequest['typed'] = {}): PaymentInfo => ({
  ...info,
  amount: (info.amountEditable && amount) || info.amount,
  note: (info.noteEditable && note) || info.note,
});
const noAccount = {
  header: 'No account to pay from',
  subHeader: 'Please link a bank account to continue with this payment.',
};

/** The UPI payment that is being made. */
export const useUpiPayment = createSessionStore<UpiPaymentStore>((set, get) => {
  /** Writes nothing once another request has taken the place of the one it was for. */
  const forThis = () => {
    const { requestNo } = get();
    const isCurrent = () => get().requestNo === requestNo;
    return { isCurrent, change: (changes: Partial<UpiPaymentData>) => isCurrent() && set(changes) };
  };

  function openAccountLinking(): void {
    removeVpaAccounts();
    set({ isAccountInfoModal: true });
    useQuorvelUpi.getState().changeState({ setupUiState: 'ACCOUNT_LINKING' });
    useAccountLinking.getState().changeState({ uiState: 'BANK_SELECTION' });
  }

  async function loadAccounts(refresh = false): Promise<void> {
    const { paymentData } = get();
    const { isCurrent, change } = forThis();
    change({ accountsUiState: 'LOADING' });
    // They say which of the accounts is the card's own.
    await ConfigManager.prepareUpiState();
    const lite = useUpiLite.getState().getUpiLiteState();
    const { accountsUiState, vpaAccounts, selectedAccount } = await getAccounts({
      ...optionsFor(paymentData, get().paymentInfo.allowCreditCard),
      refresh,
    });
    const { amount, amountEditable } = get().paymentInfo;
    const hasWallet = vpaAccounts.some(({ account }) => isLite(account));
    // A wallet whose balance comes later can be chosen by hand: nothing changes by itself under a finger.
    if (hasWallet && !amountEditable && getAmountNumber(amount ?? '') <= LITE_CAP)
      await Promise.race([lite, dropAfterSignOut(sleep(WAITS_FOR_LITE))]);
    if (!isCurrent()) return;
    if (accountsUiState === 'ERROR') {
      change({ accountsUiState, error: failureTexts(undefined) });
      return;
    }
    if (!selectedAccount) {
      change({ accountsUiState: 'ERROR', error: noAccount });
      return openAccountLinking();
    }
    const preferred = amountEditable
      ? vpaAccounts.find(({ account }) => !isLite(account))
      : accountFor(amount, vpaAccounts);
    const chosen = preferred ?? selectedAccount;
    const ordered = [chosen, ...vpaAccounts.filter((each) => each !== chosen)];
    change({ accountsUiState, vpaAccounts: withSelected(ordered, chosen), selectedAccount: chosen });
  }

  /** Takes back what was pressed last, as long as the SDK hasn't got it: its PIN page must not open over another page. */
  let leave = () => {};

  function begin(request: Partial<PaymentRequest>): void {
    leave();
    // A PIN that is still to be set would send the payment before this one.
    usePinSetModal.getState().close();
    // Nor does the account that was being added open with the next choice.
    if (get().isAccountInfoModal) useQuorvelUpi.getState().changeState({ setupUiState: 'DEFAULT' });
    set({ ...initialState, ...request, requestNo: get().requestNo + 1 });
  }

  return {
    ...initialState,
    requestNo: 0,
    changeState: set,
    resetState: () => begin({}),
    beginPayment: begin,
    leave: () => leave(),

    changePaymentInfo(changes) {
      const { paymentInfo: before, vpaAccounts, selectedAccount } = get();
      const paymentInfo = { ...before, ...changes };
      set({ paymentInfo });
      if (getAmountNumber(before.amount ?? '') === getAmountNumber(paymentInfo.amount ?? '')) return;
      const account = accountFor(paymentInfo.amount, vpaAccounts, selectedAccount);
      if (account) get().onAccountSelect(account);
    },

    async startProcess() {
      const { paymentData, typed } = get();
      const { isCurrent, change } = forThis();
      if (paymentData.paymentType === 'MANDATE_INTENT') return;
      // Asked together with whom the money is for. Somebody who can't be paid needs neither.
      const prepared = Promise.all([ConfigManager.prepareUpiState(), RupayActivation.isUpiActivated()]);
      prepared.catch(() => {});
      try {
        const payload = await new UPIPayment(paymentData).getPaymentInfoPayload();
        if (!isCurrent()) return;
        change(
          'paymentInfo' in payload
            ? { ...payload, paymentInfo: withTyped(payload.paymentInfo, typed) }
            : payload,
        );
        await prepared;
        await loadAccounts();
      } catch (error) {
        if (!isSessionExpired(error)) change({ errorModalState: 'CONTENT', error: failureTexts(error) });
      }
    },

    async refreshAccounts() {
      const { change } = forThis();
      await loadAccounts(true).catch((error) =>
        change({ accountsUiState: 'ERROR', error: failureTexts(error) }),
      );
    },

    onAccountSelect(account) {
      if (!account.account.referenceId || get().isPaying) return;
      set({ vpaAccounts: withSelected(get().vpaAccounts, account), selectedAccount: { ...account } });
    },

    async startPayment(navigation) {
      const { isPaying, paymentData, paymentInitiatedFrom, paymentInfo, selectedAccount } = get();
      if (isPaying) return;
      const payment = { paymentData, paymentInitiatedFrom, paymentInfo, selectedAccount };
      const since = serverTime();
      const { isCurrent, change } = forThis();
      const stay = new AbortController();
      leave = () => {
        stay.abort();
        get().question?.answer(false);
      };
      const isMandate = paymentData.paymentType === 'MANDATE_INTENT';
      const isInFront = () => isCurrent() && navigation.isFocused();
      const { amountEditable, noteEditable } = paymentInfo;
      set({ isPaying: true, paymentInfo: { ...paymentInfo, amountEditable: false, noteEditable: false } });

      const tell = (result: PaymentResult) => {
        change({ upiCollectModalState: 'DEFAULT', isAccountInfoModal: false, isOver: true });
        // The same link may have come once more, and its page lies below the news.
        if (result.status === 'SUCCESS' && !isInFront())
          openPayments.noteMade({ id: `${since}`, since, ...orderOf(payment) }, result);
        openStatus(result, payment, isInFront() ? navigation : undefined);
      };
      /** Nothing was paid: the page is what it was before the press. */
      const goBackToForm = () => {
        change({ isPaying: false, paymentInfo: { ...get().paymentInfo, amountEditable, noteEditable } });
        if (stay.signal.aborted) change({ upiCollectModalState: 'DEFAULT' });
      };
      const show = (question: PayAgainQuestion | null) => {
        change({ question });
        // Nobody is there to answer it.
        if (stay.signal.aborted) question?.answer(false);
      };
      /** Of a mandate there is nothing on this page but the SDK's own. */
      const leaveMandate = () => {
        if (!isMandate || !isCurrent()) return;
        set({ isOver: true });
        if (navigation.isFocused()) navigation.navigate(getWayBack(paymentInitiatedFrom));
      };

      try {
        if (!isMandate) {
          const goesOn = await mayPay(openPayments, isSameAs(orderOf(payment)), show);
          // The earlier payment may still be made, so a message must not say that this payee wasn't paid.
          if (!goesOn) return goBackToForm();
          if (stay.signal.aborted) throw leftBefore();
        }
        change({ isAccountInfoModal: false });
        const result = await payAndGetStatus(payment, stay.signal);
        // The SDK has shown itself how that ended.
        if (result.action === 'incomingMandate') return leaveMandate();
        if (result.status === 'SUCCESS') sounds.play('upimogosmall');
        useUpiLite.getState().getUpiLiteState();
        if (selectedAccount?.uiData.accountType === 'QUORVEL' && result.status !== 'FAIL') refetchBill();
        tell(result);
      } catch (error) {
        const isUnpaid =
          hasLeftSdk(error) || isSessionExpired(error) || stringAt('message', error) === 'CLOSE_MODAL';
        if (!isUnpaid)
          return tell({
            status: 'FAIL',
            reason: stringAt('data.errorMessage', error) ?? 'Something went wrong! Please try again',
          });
        goBackToForm();
        if (stay.signal.aborted && paymentInfo.payingTo && !isSessionExpired(error))
          toast.show(`Your payment to ${paymentInfo.payingTo} was not made`, 'long');
        leaveMandate();
      }
    },
  };
});
