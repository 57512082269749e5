/*
 * Loads the latest transactions and the card's balances for the home tab. Answers pass through
 * takeStatement and takeBalances, which write the shared records; the statement also goes to the
 * tab's store, from which it is drawn. The loads differ in what they do around that: the first one
 * reports failures silently, the one after a change clears the old list and fetches both together,
 * and a pull to refresh keeps the list and shows a toast on failure.
 */
import { MINI_STATEMENT_DATA, type MiniStatement } from '../../../../core/records/MINI_STATEMENT_DATA';
import { REWARD_SUMMARY_DATA } from '../../../../core/records/REWARD_SUMMARY_DATA';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { toast } from '../../../../platform/toast';
import { TRANSACTIONS_DATA } from '../../../transactions/TRANSACTIONS_DATA';
import { noteExpiry, readHome, reportHome } from './readHome';
import { useHomeTab } from './useHomeTab';

interface Balances {
  creditLimit: number;
  totalBalance: number;
  availableBalance: number;
  monthlyAmountLimit: number;
  rewardPointsBalance: number;
}

const UNAVAILABLE = 'Service Unavailable';
const say = (text: string) => toast.show(text, 'long');

const readStatement = () => readHome<MiniStatement>(API_URLS.miniStatement);
const readBalances = () => readHome<Balances>(API_URLS.balanceDetails);

/**
 * Makes sure that transactions is an array without empty entries: [a, null, b] becomes [a, b], and
 * a missing list becomes []. Also clears an earlier fetch error, since there is now something to
 * show.
 */
function takeStatement({ transactions, ...rest }: Partial<MiniStatement>): MiniStatement {
  const entries = Array.isArray(transactions) ? transactions.filter(Boolean) : [];
  const statement = { ...rest, transactions: entries };
  MINI_STATEMENT_DATA.miniStatement = statement;
  useHomeTab.setState({ amountData: statement, transactionFetchError: false });
  return statement;
}

/**
 * Overwrites all five values, so a field missing from the answer becomes null instead of keeping
 * its old amount. A balance of 0 stays 0.
 */
function takeBalances(balances: Partial<Balances>): void {
  GLOBAL_DATA.cardLimit[0] = balances.creditLimit ?? null;
  GLOBAL_DATA.outstandingBalance[0] = balances.totalBalance ?? null;
  GLOBAL_DATA.availableBalance[0] = balances.availableBalance ?? null;
  GLOBAL_DATA.monthlyAmountLimit = balances.monthlyAmountLimit ?? null;
  REWARD_SUMMARY_DATA.balanceRewardPoints[0] = balances.rewardPointsBalance ?? null;
}

/** The first load, when the tab opens. */
export async function getMiniStatementData(): Promise<void> {
  try {
    const { status, data } = await readStatement();
    if (status === 200) {
      const statement = takeStatement(data);
      TRANSACTIONS_DATA.miniStatement = statement;
      // An answer without a UPI ID, or with an empty one, keeps the ID already known.
      GLOBAL_DATA.upiVpa = statement.transactionDetails?.upiId || GLOBAL_DATA.upiVpa;
    } else {
      useHomeTab.setState({ transactionFetchError: true });
      if (!noteExpiry(status)) reportHome('getMiniStatementData', status);
    }
  } catch (error) {
    useHomeTab.setState({ transactionFetchError: true });
    reportHome('getMiniStatementData', error);
  }
  // Runs after success and failure alike, so neither the loader nor the refresh spinner can stay
  // on.
  useHomeTab.setState({ showTransactionLoader: false, refreshing: false });
}

/** For a tab that opens with a session that doesn't know them yet. Without an answer they stay unknown. */
export async function getBalanceDetails(): Promise<void> {
  useHomeTab.setState({ showBalancePlaceholder: true });
  try {
    const { status, data } = await readBalances();
    if (status === 200) takeBalances(data);
    else if (!noteExpiry(status)) reportHome('getBalanceDetails', status);
  } catch (error) {
    reportHome('getBalanceDetails', error);
  }
  useHomeTab.setState({ showBalancePlaceholder: false });
}

/**
 * Statuses not listed here fall back to the general message.
 */
const balanceFailures: Record<number, string> = {
  500: 'Unable to update Balance',
  404: 'Unableto update Balance',
};
const statementFailure = (status: number) =>
  status === 500 || status === 404 ? 'Unable to get Transactions' : UNAVAILABLE;

/** After a payment, a conversion or another limit: both change together, so they show together. */
export async function updateMiniStatementAndBalanceDetails(): Promise<void> {
  // Removes the old list at once, so that the loader shows instead of transactions from before the
  // change.
  useHomeTab.setState({ amountData: null, showTransactionLoader: true, transactionFetchError: false });
  let isUpToDate = false;
  try {
    // Both requests run at the same time. If either one throws, neither answer is taken, even if
    // the other has arrived; an answer with an error status affects only its own half.
    const [balances, statement] = await Promise.all([readBalances(), readStatement()]);
    isUpToDate = balances.status === 200 && statement.status === 200;
    // For example, balances with 500 and a statement with 200 show the new transactions, a toast
    // about the balance, and leave isUpToDate false, so the flag below is set.
    if (balances.status === 200) takeBalances(balances.data);
    else if (!noteExpiry(balances.status)) say(balanceFailures[balances.status] ?? UNAVAILABLE);

    if (statement.status === 200) takeStatement(statement.data);
    else {
      useHomeTab.setState({ transactionFetchError: true });
      // An expired session shows its dialog instead of a toast.
      if (!noteExpiry(statement.status)) say(statementFailure(statement.status));
    }
  } catch {
    useHomeTab.setState({ transactionFetchError: true });
    say(UNAVAILABLE);
  }
  // What shows is from before the change: the next focus asks again.
  if (!isUpToDate) GLOBAL_DATA.callMiniStatementApi[0] = true;
  useHomeTab.setState({ showTransactionLoader: false, refreshing: false });
}

/** When the customer pulls the page down. What is shown stays until something newer has come. */
export async function getMiniStatement(): Promise<void> {
  useHomeTab.setState({ refreshing: true });
  try {
    const { status, data } = await readStatement();
    // On failure, amountData and transactionFetchError stay untouched, so the list remains on
    // screen.
    if (status === 200) takeStatement(data);
    else if (!noteExpiry(status)) say(statementFailure(status));
  } catch (error) {
    say(UNAVAILABLE);
    reportHome('getMiniStatement', error);
  }
  useHomeTab.setState({ refreshing: false });
}
