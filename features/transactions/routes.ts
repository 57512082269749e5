import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    Transaction: OpenParams;
    TransactionsDetails: OpenParams;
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

export const transactionsRoutes = {
  Transaction: notBuiltYet,
  TransactionsDetails: notBuiltYet,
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
