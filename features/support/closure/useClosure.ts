import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { readBeforeSending, sendOnce } from '../../../core/requests/sendOnce';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { AccountProof } from '../../../shared/bank-verification/proveAccount';
import { balances } from '../../../shared/repayment/balances';
import {
  proveRefundAccount,
  type RefundAccount,
  readAccounts,
  readRefundAccount,
} from '../../../shared/support/closure/refundAccounts';
import { customerTickets } from '../../../shared/support/tickets/customerTickets';
import { isOpenClosureRequest, type Ticket } from '../../../shared/support/tickets/Ticket';

interface Closure {
  /** What is owed, as the backend says it now; null while that isn't known. */
  dues: number | null;
  /** Of a card that stands on a deposit: where that goes back to. */
  account: RefundAccount | null;
  /** Account that gets the credit balance; null if the customer has chosen none, undefined if that isn't known. */
  creditAccount?: RefundAccount | null;
  /** The customer goes on without a proved account. */
  isSkipped: boolean;
  isLoading: boolean;
  hasFailed: boolean;
  isBusy: boolean;
  /** Returns the customer's requests where one to close the card is under way; then there are no steps to take. */
  load: () => Promise<readonly Ticket[] | undefined>;
  skip: () => void;
  verify: () => Promise<AccountProof | undefined>;
  /** Asks the backend to close the card. Returns the requests that it then has; undefined where none was made. */
  close: () => Promise<readonly Ticket[] | undefined>;
}

export const hasDeposit = (): boolean => GLOBAL_DATA.product === 'QVL';

/** Nothing is owed, and the deposit has somewhere to go. */
export const mayClose = ({ dues, account, isSkipped }: Pick<Closure, 'dues' | 'account' | 'isSkipped'>) =>
  dues !== null && dues <= 0 && (!hasDeposit() || isSkipped || account?.isForRefund === true);

const DUES_ARE_OPEN = 412;

/** All requests of the customer, where one to close the card is among them. */
async function findClosure(): Promise<readonly Ticket[] | undefined> {
  const tickets = await customerTickets.refetch();
  return tickets.some(isOpenClosureRequest) ? tickets : undefined;
}

async function readCreditAccount(): Promise<RefundAccount | null> {
  const accounts = await readAccounts();
  return accounts.find(({ takesExcess }) => takesExcess) ?? null;
}

async function sendClosure(): Promise<readonly Ticket[]> {
  // A request may have been made since the page has loaded, by a press whose answer got lost or on another phone.
  const made = await readBeforeSending(findClosure);
  if (made) return made;
  await new APIService(API_URLS.customerDeleteAccount, { method: 'POST' }).sendRequest();
  return customerTickets.refetch().catch(() => []);
}

/** The way to a closed card, step by step. */
export const useClosure = createSessionStore<Closure>((set, get) => ({
  dues: null,
  account: null,
  isSkipped: false,
  isLoading: true,
  hasFailed: false,
  isBusy: false,

  async load() {
    // What was owed at the last visit may be paid, and something new may have been bought.
    set({ isLoading: true, hasFailed: false, dues: null });
    try {
      const [{ totalBalance }, account, tickets] = await Promise.all([
        balances.refetch(),
        hasDeposit() ? readRefundAccount() : null,
        customerTickets.refetch(),
      ]);
      if (tickets.some(isOpenClosureRequest)) return tickets;
      // The card can be closed even if the accounts can't be loaded.
      const creditAccount = totalBalance < 0 ? await readCreditAccount().catch(() => undefined) : undefined;
      set({ dues: totalBalance, account, creditAccount, isLoading: false });
    } catch (error) {
      set({ isLoading: false, hasFailed: true });
      showErrorToast(error, {}, 'Error in Service', 'long');
    }
    return undefined;
  },

  skip: () => set(({ isSkipped }) => ({ isSkipped: !isSkipped })),

  async verify() {
    const { account, isBusy } = get();
    if (!account || isBusy) return undefined;
    set({ isBusy: true });
    try {
      return await proveRefundAccount(account, 'DeleteAccount');
    } catch (error) {
      showErrorToast(error, {}, 'Error in Service', 'long');
      return undefined;
    } finally {
      set({ isBusy: false });
    }
  },

  async close() {
    if (get().isBusy || !mayClose(get())) return undefined;
    set({ isBusy: true });
    const sent = await sendOnce({
      id: 'closure of the card',
      send: sendClosure,
      find: findClosure,
      texts: {
        made: 'We have received your request to close your card',
        notMade: 'We couldn’t send your request to close your card. Please try again.',
      },
    });
    set({ isBusy: false });
    if (sent.is === 'made') return sent.made;
    if (sent.is === 'refused') {
      showErrorToast(sent.error, {}, 'Error in Service', 'long');
      if (httpStatusOf(sent.error) === DUES_ARE_OPEN) get().load();
    }
    return undefined;
  },
}));
