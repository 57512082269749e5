import { id } from '../../core/navigation/linkParams';
import { type AreaRoutes, byLink, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

type Transaction = { transactionId?: string | number; showSupport?: boolean } | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** The same page under the name that some pushes have for it. */
    Transaction: Transaction;
    /** `showSupport`: the customer can ask about it. */
    TransactionsDetails: Transaction;
    QuorvelStatement: OpenParams;
    BillingDetails: OpenParams;
    PreviousStatement: OpenParams;
    PreviousStatementList: OpenParams;
    OldBankStatements: OpenParams;
    DeclinedTransactions: OpenParams;
    TransactionSearch: OpenParams;
    DisputeDetails: OpenParams;
    DisputeList: OpenParams;
  }
}

const transactionPage = byLink(() => import('./details/TransactionsDetails'), { transactionId: id });

export const transactionsRoutes = {
  Transaction: transactionPage,
  TransactionsDetails: transactionPage,
  QuorvelStatement: notBuiltYet,
  BillingDetails: noLink(notBuiltYet),
  PreviousStatement: noLink(notBuiltYet),
  PreviousStatementList: noLink(notBuiltYet),
  OldBankStatements: notBuiltYet,
  DeclinedTransactions: notBuiltYet,
  TransactionSearch: notBuiltYet,
  DisputeDetails: notBuiltYet,
  DisputeList: notBuiltYet,
} satisfies AreaRoutes;
