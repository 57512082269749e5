import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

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
  BillingDetails: notBuiltYet,
  PreviousStatement: notBuiltYet,
  PreviousStatementList: notBuiltYet,
  OldBankStatements: notBuiltYet,
  DeclinedTransactions: notBuiltYet,
  TransactionSearch: notBuiltYet,
  DisputeDetails: notBuiltYet,
  DisputeList: notBuiltYet,
} satisfies AreaRoutes;
