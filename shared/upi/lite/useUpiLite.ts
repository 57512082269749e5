import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { serverTime } from '../../../core/helpers/serverTime';
import { sleep } from '../../../core/helpers/sleep';
import { createStatusPoller, type IsSame } from '../../../core/requests/createStatusPoller';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { toast } from '../../../platform/toast';
import { getMoney, shortMoney } from '../../../ui/money/getMoney';
import { openLazySheet, openLazySheetWhen } from '../../../ui/sheets/lazySheets';
import { mayPay } from '../../payOnce/mayPay';
import {
  hasMovedNothing,
  initUpiAccountDeregistration,
  initUpiLiteTopUp,
  initUpiLiteWithdraw,
  type Movement,
} from '../bridge/liteMovements';
import { hasLeftSdk } from '../bridge/runOnSdk';
import { upiSession } from '../bridge/sessionToken';
import { checkUpiAccountBalance } from '../bridge/upiRunners';
import { type AccountChoice, isLite } from '../linking/AccountLinking';
import { getAccounts } from '../payment/getAccounts';
import { convertAmtStr, getAmountError, getAmountNumber } from '../payment/upiAmounts';
import { hasMoved, LITE_CAP, limitErrorOf, refusalOf } from './liteAmounts';
import type { LiteDrawer, OpenMove, Texts, UpiLite, Wallet } from './UpiLite';
import { supportsLite, useLiteAdding } from './useLiteAdding';

/** Display time of a success message, in milliseconds. */
export const SUCCESS_MS = 3000;

const noTexts = { title: '', subTitle: '' };
const closedDrawer: LiteDrawer = {
  uiState: 'HIDDEN',
  mode: 'ADD',
  amount: '',
  errMsg: '',
  isMoving: false,
  question: null,
  selectedAccount: undefined,
  vpaAccounts: [],
  loaderData: noTexts,
  successData: noTexts,
  errorData: noTexts,
};

const isWallet = ({ account }: AccountChoice) => isLite(account);
const inPaise = (amount: string) => getAmountNumber(amount).toFixed(2);

/**
 * Store for UPI Lite, the wallet for small payments without a PIN. Loads the balance, tops up, withdraws and closes the
 * wallet.
 */
export const useUpiLite = createSessionStore<UpiLite>((set, get) => {
  let newest: Promise<void> | undefined;

  /** Loads the UPI Lite wallet. If a newer call has started, this call waits for the newer result. */
  async function read({ refresh = false } = {}, isNewest: () => boolean): Promise<void> {
    const { accountsUiState, vpaAccounts } = await getAccounts({ allowLite: true, refresh });
    if (!isNewest()) return newest;
    // Keeps `liteAccount`, because an error doesn't mean that the wallet is gone.
    if (accountsUiState === 'ERROR') return set({ upiLiteState: 'DISABLED', isCurrentBalanceLoading: false });
    const liteAccount = vpaAccounts.find(isWallet);
    if (!liteAccount) {
      const upiLiteState = vpaAccounts.length > 0 ? 'INACTIVE' : 'DISABLED';
      return set({ upiLiteState, liteAccount, currentBalance: '0', isCurrentBalanceLoading: false });
    }
    set({ upiLiteState: 'ACTIVE', liteAccount, isCurrentBalanceLoading: true });
    const { referenceId: accountReferenceId } = liteAccount.account;
    const answer = accountReferenceId
      ? await checkUpiAccountBalance({ accountReferenceId }).catch(() => undefined)
      : undefined;
    if (!isNewest()) return newest;
    if (answer) set({ currentBalance: answer.balance, isCurrentBalanceLoading: false });
    else set({ upiLiteState: 'DISABLED', isCurrentBalanceLoading: false });
  }

  const refetch = () => {
    upiSession.invalidate();
    return get().getUpiLiteState({ refresh: true });
  };

  interface Moving extends Pick<OpenMove, 'way' | 'done'> {
    request: () => Promise<Movement>;
    onRefused: (error: unknown) => void;
    /** Texts that replace the form while the transfer is running. If undefined, the form stays visible. */
    loaderData?: Texts;
  }

  /**
   * Transfers money to or from the UPI Lite wallet. Asks the customer for confirmation first if an earlier transfer is
   * still pending, or if an earlier transfer of the same amount has succeeded.
   */
  async function move({ way, done, request, onRefused, loaderData }: Moving): Promise<void> {
    set({ isMoving: true, errMsg: '' });
    const rupees = getAmountNumber(get().amount);
    // `mayPay` asks the customer before a transfer is repeated. Closing UPI Lite ("OFF") needs no question, because a
    // repeated request can't transfer money twice.
    const isSame: IsSame<OpenMove> = (item, is) =>
      way !== 'OFF' && item.way === way && (is === 'open' || item.rupees === rupees);
    if (!(await mayPay(openMoves, isSame, (question) => set({ question })))) return set({ isMoving: false });
    if (loaderData) set({ uiState: 'LOADING', loaderData });
    const since = serverTime();
    const own = { id: String(since), since, way, rupees, balance: Number(get().currentBalance), done };
    set({ successData: done });
    await openMoves.add(own);
    try {
      const movement = await request();
      set({ isMoving: false, uiState: movement === 'DONE' ? 'SUCCESS' : 'PENDING' });
      if (movement === 'PENDING') return void (await openMoves.follow(own.id));
      openMoves.drop(own.id, true);
      await refetch();
    } catch (error) {
      const isSure = hasMovedNothing(error);
      if (!isSure) await refetch();
      const isMade = !isSure && hasMoved(own, get());
      openMoves.drop(own.id, isMade);
      set({ isMoving: false });
      if (isMade) set({ uiState: 'SUCCESS' });
      else onRefused(error);
    }
  }

  function errorOf(max: number): string {
    const { amount, mode, currentBalance } = get();
    return getAmountError(amount, { min: 1, max }).errorText || limitErrorOf(amount, mode, currentBalance);
  }

  return {
    upiLiteState: null,
    liteAccount: undefined,
    currentBalance: '0',
    isCurrentBalanceLoading: false,
    ...closedDrawer,

    getUpiLiteState(options) {
      const own = read(options, () => newest === own);
      newest = own;
      return own;
    },

    async startProcess() {
      // If the store says that the sheet is already open, only loads the sheet's code again, because loading the code
      // may have failed the first time.
      if (get().uiState !== 'HIDDEN') return openLazySheet('UPILiteDrawer');
      const loaderData = { title: 'Fetching Details', subTitle: 'Fetching your UPI Lite Details' };
      set({ ...closedDrawer, uiState: 'LOADING', loaderData });
      // Loads the wallet again if its state is "DISABLED", because "DISABLED" can also mean that the wallet couldn't be
      // loaded.
      if (get().upiLiteState === null || get().upiLiteState === 'DISABLED') await get().getUpiLiteState();
      const { upiLiteState, uiState, liteAccount } = get();
      if (upiLiteState === 'DISABLED' && uiState === 'LOADING') {
        if (!liteAccount) return get().addBankAccount();
        // The UPI Lite wallet exists, but its balance couldn't be loaded.
        set(closedDrawer);
        return toast.show('We couldn’t load your UPI Lite balance. Please try again.', 'long');
      }
      if (upiLiteState === 'INACTIVE') {
        const known = await getAccounts();
        const { vpaAccounts, selectedAccount } =
          known.vpaAccounts.length > 0 ? known : await getAccounts({ refresh: true });
        set({ vpaAccounts, selectedAccount });
      }
      // If the customer has closed the UPI Lite sheet meanwhile, the sheet stays closed.
      if (get().uiState === 'LOADING') set({ uiState: 'CONTENT' });
    },

    setAmount(typed) {
      const { mode, currentBalance, amount: before } = get();
      const amount = typed && convertAmtStr(typed, before);
      set({ amount, errMsg: limitErrorOf(amount, mode, currentBalance) });
    },

    setMode(mode) {
      if (get().isMoving) return;
      const { amount, currentBalance } = get();
      set({ mode, errMsg: limitErrorOf(amount, mode, currentBalance) });
    },

    changeState: set,

    async initTopUp() {
      const { amount, upiLiteState, liteAccount, selectedAccount, isMoving } = get();
      const account = liteAccount ?? selectedAccount;
      const accountReferenceId = account?.account.referenceId;
      if (isMoving) return;
      if (!account || !accountReferenceId || !supportsLite(account))
        return toast.show('This account is not supported for UPI Lite', 'long');
      const errMsg = errorOf(LITE_CAP);
      if (errMsg) return set({ errMsg });
      const done = {
        title: `${shortMoney(getAmountNumber(amount))} Added`,
        subTitle: upiLiteState === 'INACTIVE' ? 'UPI Lite is ready!' : 'UPI Lite top up done!',
      };
      await move({
        way: 'ADD',
        done,
        request: () => initUpiLiteTopUp({ accountReferenceId, amount: inPaise(amount) }),
        onRefused: (error) =>
          set({ errMsg: hasLeftSdk(error) ? '' : refusalOf(error, 'Something went wrong!') }),
      });
    },

    async withDrawTopUp() {
      const { amount, currentBalance, liteAccount, isMoving } = get();
      const { referenceId: accountReferenceId, maskedAccountNumber } = liteAccount?.account ?? {};
      if (isMoving || !accountReferenceId) return;
      const errMsg = errorOf(Number(currentBalance));
      // Also opens the form, because the customer may have pressed "Retry" after a refused withdrawal.
      if (errMsg) return set({ errMsg, uiState: 'CONTENT' });
      const sent = `${getMoney(getAmountNumber(amount))} sent to your linked bank account ending in ${maskedAccountNumber}`;
      await move({
        way: 'WITHDRAW',
        done: { title: 'UPI Lite Balance Withdrawn', subTitle: sent },
        request: () => initUpiLiteWithdraw({ accountReferenceId, amount: inPaise(amount) }),
        onRefused(error) {
          if (hasLeftSdk(error)) return set({ uiState: 'CONTENT' });
          const errorData = { title: 'Unable to withdraw UPI Lite Balance', subTitle: refusalOf(error) };
          set({ uiState: 'ERROR', errorData });
        },
        loaderData: {
          title: 'Withdrawing UPI Lite Balance',
          subTitle: 'We are withdrawing your UPI Lite balance. Please wait.',
        },
      });
    },

    async deregisterAccount() {
      const { liteAccount, isMoving } = get();
      const accountReferenceId = liteAccount?.account.referenceId;
      if (isMoving || !accountReferenceId) return;
      await move({
        way: 'OFF',
        done: {
          title: 'Deregistered UPI Lite Account',
          subTitle: 'UPI Lite account has been successfully deregistered.',
        },
        request: () => initUpiAccountDeregistration({ accountReferenceId }),
        onRefused(error) {
          if (!hasLeftSdk(error) && !isSessionExpired(error)) toast.show(refusalOf(error), 'long');
          set({ uiState: 'DEREGISTER' });
        },
        loaderData: {
          title: 'Deregistering UPI Lite Account',
          subTitle: 'We are deregistering UPI Lite account. Please wait.',
        },
      });
    },

    addBankAccount() {
      set({ uiState: 'BANK_SELECTION' });
      useLiteAdding.getState().getUpiBankList();
    },

    async takeLinkedAccount({ account: { referenceId } }) {
      await Promise.all([get().getUpiLiteState({ refresh: true }), dropAfterSignOut(sleep(SUCCESS_MS))]);
      const { vpaAccounts } = await getAccounts();
      // Does nothing if the customer has closed the UPI Lite sheet during the requests.
      if (useLiteAdding.getState().uiState !== 'SUCCESS') return;
      const linked = vpaAccounts.find(({ account }) => account.referenceId === referenceId);
      set({ uiState: 'CONTENT', vpaAccounts, selectedAccount: linked ?? vpaAccounts[0] });
      useLiteAdding.getState().resetState();
    },

    close() {
      const { isMoving, question } = get();
      // The sheet can't be closed while money is being transferred. While the app asks the customer to confirm a second
      // transfer, no money is moving yet, so the sheet may close.
      if (isMoving && !question) return;
      question?.answer(false);
      useLiteAdding.getState().resetState();
      set(closedDrawer);
    },
  };
});

/**
 * Pending transfers, whose result isn't confirmed yet. The result is read from the wallet's balance, because transfers
 * have no transaction id.
 */
const openMoves = createStatusPoller<OpenMove, Wallet>({
  async fetchStatus({ paidAgain }) {
    // Doesn't fetch the balance if the customer has started a second transfer, because the balance wouldn't show which
    // of the two transfers succeeded.
    if (!paidAgain) {
      upiSession.invalidate();
      await useUpiLite.getState().getUpiLiteState({ refresh: true });
    }
    return useUpiLite.getState();
  },
  outcomeOf: (wallet, item) => (!item.paidAgain && hasMoved(item, wallet) ? 'made' : undefined),
  name({ way, rupees }) {
    if (way === 'OFF') return 'Closing your UPI Lite account';
    return way === 'ADD'
      ? `Adding ${shortMoney(rupees)} to UPI Lite`
      : `Withdrawing ${shortMoney(rupees)} from UPI Lite`;
  },
  onSettled(_, { done }) {
    const { uiState, successData } = useUpiLite.getState();
    if (uiState !== 'PENDING' || successData !== done) return 'done';
    useUpiLite.setState({ uiState: 'SUCCESS' });
    return undefined;
  },
});

declare module '../../../ui/sheets/lazySheets' {
  interface LazySheetNames {
    UPILiteDrawer: true;
  }
}

openLazySheetWhen('UPILiteDrawer', useUpiLite, ({ uiState }) => uiState !== 'HIDDEN');
