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
  /** Number of the payment request. Results for earlier numbers are ignored. */
  requestNo: number;
  /** State of the payment details. "MANDATE" if the SDK's own page shows the details. */
  infoUiState: 'LOADING' | 'CONTENT' | 'MANDATE';
  /** Payee details, and the amount and note that the customer has entered. */
  paymentInfo: Partial<PaymentInfo> & Pick<PaymentInfo, 'amountEditable'>;
  accountsUiState: 'LOADING' | 'CONTENT' | 'ERROR';
  vpaAccounts: readonly AccountChoice[];
  selectedAccount?: AccountChoice;
  /** True while a payment runs. Pressing Pay again does nothing. */
  isPaying: boolean;
  /** Question to the customer before they pay for the same thing twice. Null if there is no question. */
  question: PayAgainQuestion | null;
  /** True after the result of the payment was shown. The payment page then closes when the customer returns to it. */
  isOver: boolean;
  /** True while the sheet to select an account is open. */
  isAccountInfoModal: boolean;
  errorModalState: 'DEFAULT' | 'CONTENT';
  /** Reason why the payment or the account selection can't continue. */
  error: { header: string; subHeader: string };
  /**
   * "CONTENT" shows the payment dialog above the list of collect requests, where the customer pays a request. "DEFAULT"
   * hides the dialog.
   */
  upiCollectModalState: 'DEFAULT' | 'CONTENT';
}

interface UpiPaymentStore extends UpiPaymentData {
  changeState(changes: Partial<UpiPaymentData>): void;
  changePaymentInfo(changes: Partial<PaymentInfo>): void;
  /** Starts a new payment request and resets the state. Results of earlier requests are ignored. */
  beginPayment(request: PaymentRequest): void;
  /** Loads the payee and the accounts that can pay. */
  startProcess(): Promise<void>;
  refreshAccounts(): Promise<void>;
  onAccountSelect(account: AccountChoice): void;
  /**
   * Pays and opens the payment status page. If the customer may already have paid for the same thing, asks for
   * confirmation first.
   */
  startPayment(navigation: ScreenNavigation): Promise<void>;
  /** Cancels the payment when the customer leaves the page, unless the SDK has already received the payment. */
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

const LITE_BALANCE_TIMEOUT_MS = 4000;

const failureTexts = (error: unknown) => ({
  header: stringAt('data.header', error) ?? 'Something went wrong',
  subHeader: stringAt('data.subHeader', error) ?? 'Please try again after some time.',
});
/** Restores the amount and the note that the customer entered before, if the payee lets the customer choose them. */
const withTyped = (info: PaymentInfo, { amount, note }: PaymentRequest['typed'] = {}): PaymentInfo => ({
  ...info,
  amount: (info.amountEditable && amount) || info.amount,
  note: (info.noteEditable && note) || info.note,
});
const noAccount = {
  header: 'No bank account linked',
  subHeader: 'Please link a bank account to UPI to make this payment.',
};

export const useUpiPayment = createSessionStore<UpiPaymentStore>((set, get) => {
  /**
   * Returns functions for the current payment request. After a newer payment request has started, `isCurrent` returns
   * false and `change` does nothing.
   */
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
    // Loads the bank code that identifies the account of the Quorvel card.
    await ConfigManager.prepareUpiState();
    const lite = useUpiLite.getState().getUpiLiteState();
    const { accountsUiState, vpaAccounts, selectedAccount } = await getAccounts({
      ...optionsFor(paymentData, get().paymentInfo.allowCreditCard),
      refresh,
    });
    const { amount, amountEditable } = get().paymentInfo;
    const hasWallet = vpaAccounts.some(({ account }) => isLite(account));
    // Waits a moment for the UPI Lite balance, because the app selects UPI Lite if its balance covers the amount. If
    // the balance arrives later, the app doesn't change the selected account any more, but the customer can still
    // select UPI Lite.
    if (hasWallet && !amountEditable && getAmountNumber(amount ?? '') <= LITE_CAP)
      await Promise.race([lite, dropAfterSignOut(sleep(LITE_BALANCE_TIMEOUT_MS))]);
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

  /**
   * Cancels the current payment, so that the SDK's PIN page doesn't open above another page. Does nothing if the SDK
   * has already received the payment.
   */
  let leave = () => {};

  function begin(request: Partial<PaymentRequest>): void {
    leave();
    // Closes the sheet for setting a UPI PIN. Otherwise the previous payment would start as soon as the customer has
    // set the PIN.
    usePinSetModal.getState().close();
    // Closes the steps for linking a bank account. Otherwise they would still be open when the customer selects an
    // account for the next payment.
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
      // Starts loading the customer's UPI state before the payee is checked, to save time. The empty `catch` prevents
      // an unhandled rejection if the payee can't be paid.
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
        // Stores a successful payment if its page is no longer visible. If the customer opens the payment link again,
        // the new page can then warn about a duplicate payment.
        if (result.status === 'SUCCESS' && !isInFront())
          openPayments.noteMade({ id: `${since}`, since, ...orderOf(payment) }, result);
        openStatus(result, payment, isInFront() ? navigation : undefined);
      };
      /** Makes the payment form editable again. Only called if nothing was paid. */
      const goBackToForm = () => {
        change({ isPaying: false, paymentInfo: { ...get().paymentInfo, amountEditable, noteEditable } });
        if (stay.signal.aborted) change({ upiCollectModalState: 'DEFAULT' });
      };
      const show = (question: PayAgainQuestion | null) => {
        change({ question });
        // If the customer has left the page, answers the question about paying again with "no", because the customer
        // can't see the question any more.
        if (stay.signal.aborted) question?.answer(false);
      };
      /**
       * Leaves the payment page after a mandate request. Only the SDK's own page shows mandates, and that page has
       * closed.
       */
      const leaveMandate = () => {
        if (!isMandate || !isCurrent()) return;
        set({ isOver: true });
        if (navigation.isFocused()) navigation.navigate(getWayBack(paymentInitiatedFrom));
      };

      try {
        if (!isMandate) {
          const goesOn = await mayPay(openPayments, isSameAs(orderOf(payment)), show);
          // If the customer decides not to pay again, returns to the form. Shows no error message, because the earlier
          // payment may still succeed.
          if (!goesOn) return goBackToForm();
          if (stay.signal.aborted) throw leftBefore();
        }
        change({ isAccountInfoModal: false });
        const result = await payAndGetStatus(payment, stay.signal);
        // Shows no result for a mandate, because the customer has already seen the result on the SDK's own page.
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
