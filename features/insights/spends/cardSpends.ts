import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { sumRupees } from '../../../core/helpers/money';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { toast } from '../../../platform/toast';
import { askTransactions } from '../../../shared/transactions/askTransactions';
import { type CardTransaction, transactionOf } from '../../../shared/transactions/CardTransaction';
import { createMonthlyHistory, type Month } from '../../../shared/transactions/createMonthlyHistory';
import { miniStatement } from '../../../shared/transactions/miniStatement';
import { type Kind, kindOf } from './kindOf';

export type SpendMonth = Month<CardTransaction>;

export const cardSpends = createMonthlyHistory<CardTransaction>({
  readMonth: (month, members) => askTransactions(month, { members, toRows: transactionOf }).sendRequest(),
  keepsEmpty: true,
  onFailure(error) {
    if (isSessionExpired(error)) return;
    const status = httpStatusOf(error);
    sendErrorToFirebase(`Response ${status ?? 'none'} in fetchTransactions in DashBoardAnalysis`);
    if (status && status !== 426) toast.show('Service Unavailable', 'long');
  },
});

export const totalOf = (month: SpendMonth, kind: Kind = 'Spends'): number =>
  sumRupees(month.data.map((each) => (kindOf(each) === kind ? each.amount : 0)));

/** `seen` is the mini statement that the last call of `followPurchases` has read. Undefined before the first call. */
const useStatement = createSessionStore<{ seen?: object }>(() => ({}));

/**
 * Refetches the spends of the newest month if the mini statement has changed since the last call. This way, a payment
 * is listed right after the customer has paid.
 */
export async function followPurchases(): Promise<void> {
  const latest = miniStatement.getData() && (await miniStatement.ensureData().catch(() => undefined));
  if (!latest || latest === useStatement.getState().seen) return;
  const isFirst = useStatement.getState().seen === undefined;
  useStatement.setState({ seen: latest });
  if (!isFirst) await cardSpends.getState().renewFirst();
}
