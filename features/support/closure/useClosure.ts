import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { readBeforeSending, sendOnce } from '../../../core/requests/sendOnce';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { AccountProof } from '../../../shared/bank-verification/proveAccount';
import { balances } from '../../../shared/cardBill/balances';
import {
  proveRefundAccount,
  type RefundAccount,
  readAccounts,
  readRefundAccount,
} from '../../../shared/support/closure/refundAccounts';
import { customerTickets } from '../../../shared/support/tickets/customerTickets';
import { isOpenClosureRequest, type Ticket } from '../../../shared/support/tickets/Ticket';

interface Closure {
  /**
   * Amount that the customer owes, in rupees. Null while the amount is unknown. Negative if the customer has overpaid.
   */
  dues: number | null;
  /** Bank account to which the fixed deposit is paid out. Null if the card has no deposit. */
  account: RefundAccount | null;
  /**
   * Bank account that gets the refund if the customer has overpaid. Null if the customer hasn't chosen an account,
   * undefined if the account couldn't be loaded.
   */
  creditAccount?: RefundAccount | null;
  /** True if the customer has skipped the verification of the bank account. */
  isSkipped: boolean;
  isLoading: boolean;
  hasFailed: boolean;
  isBusy: boolean;
  /**
   * Loads the dues and the bank account. If the customer has already requested to close the card, returns their support
   * tickets instead.
   */
  load: () => Promise<readonly Ticket[] | undefined>;
  skip: () => void;
  verify: () => Promise<AccountProof | undefined>;
  /**
   * Sends the request to close the card. Returns the customer's tickets afterwards, or undefined if the request wasn't
   * sent.
   */
  close: () => Promise<readonly Ticket[] | undefined>;
}

export const hasDeposit = (): boolean => GLOBAL_DATA.product === 'QVL';

/**
 * Returns true if no dues are open. If the card has a deposit, the bank account for the refund must also be verified or
 * skipped.
 */
export const mayClose = ({ dues, account, isSkipped }: Pick<Closure, 'dues' | 'account' | 'isSkipped'>) =>
  dues !== null && dues <= 0 && (!hasDeposit() || isSkipped || account?.isForRefund === true);

const DUES_ARE_OPEN = 412;

/** Returns all tickets of the customer if one of them is an open request to close the card. */
async function findClosure(): Promise<readonly Ticket[] | undefined> {
  const tickets = await customerTickets.refetch();
  return tickets.some(isOpenClosureRequest) ? tickets : undefined;
}

async function readCreditAccount(): Promise<RefundAccount | null> {
  const accounts = await readAccounts();
  return accounts.find(({ takesExcess }) => takesExcess) ?? null;
}

async function sendClosure(): Promise<readonly Ticket[]> {
  // The request to close the card may exist already, because an earlier response was lost or the customer has sent the
  // request from another phone.
  const made = await readBeforeSending(findClosure);
  if (made) return made;
  await new APIService(API_URLS.customerDeleteAccount, { method: 'POST' }).sendRequest();
  return customerTickets.refetch().catch(() => []);
}

export const useClosure = createSessionStore<Closure>((set, get) => ({
  dues: null,
  account: null,
  isSkipped: false,
  isLoading: true,
  hasFailed: false,
  isBusy: false,

  async load() {
    // Resets the dues, because the customer may have paid or bought something since the last visit.
    set({ isLoading: true, hasFailed: false, dues: null });
    try {
      const [{ totalBalance }, account, tickets] = await Promise.all([
        balances.refetch(),
        hasDeposit() ? readRefundAccount() : null,
        customerTickets.refetch(),
      ]);
      if (tickets.some(isOpenClosureRequest)) return tickets;
      // If the customer has overpaid, loads the bank account that gets the refund. The customer can close the card even
      // if this account can't be loaded.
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
