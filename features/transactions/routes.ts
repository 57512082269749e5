import { id, text } from '../../core/navigation/linkParams';
import { deepLink, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { BillSummary, Statement } from '../../shared/cardBill/billSummary';
import type { ProductDetails } from '../../shared/repayment/oldCard/MigrationCache';

type Transaction = { transactionId?: string | number; showSupport?: boolean } | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** Alias of the page `TransactionsDetails`. Some push notifications use this name. */
    Transaction: Transaction;
    /** If `showSupport` is true, the page has a button for contacting support. */
    TransactionsDetails: Transaction;
    QuorvelStatement: undefined;
    /** `billSummary` is either the bill summary of the statement page, or the latest bill of the home tab. */
    BillingDetails: { billSummary: object } | undefined;
    /** `productDetails` is only set for a statement of the card that the customer had before moving to another bank. */
    PreviousStatement: { statement: Statement; productDetails?: ProductDetails } | undefined;
    PreviousStatementList: { billSummary: BillSummary } | undefined;
    OldBankStatements: undefined;
    DeclinedTransactions: undefined;
    TransactionSearch: { searchText?: string } | undefined;
    DisputeDetails: { disputeNumber?: string | number } | undefined;
    DisputeList: undefined;
  }
}

const transactionPage = deepLink(() => import('./details/TransactionsDetails'), { transactionId: id });

export const transactionsRoutes = {
  Transaction: transactionPage,
  TransactionsDetails: transactionPage,
  QuorvelStatement: () => import('./statements/QuorvelStatement'),
  BillingDetails: noDeepLink(() => import('./statements/BillingDetails')),
  PreviousStatement: noDeepLink(() => import('./statements/PreviousStatement')),
  PreviousStatementList: noDeepLink(() => import('./statements/PreviousStatementList')),
  OldBankStatements: () => import('./oldCard/OldBankStatements'),
  DeclinedTransactions: () => import('./declined/DeclinedTransactions'),
  TransactionSearch: deepLink(() => import('./search/TransactionSearch'), { searchText: text }),
  DisputeDetails: deepLink(() => import('./disputes/DisputeDetails'), { disputeNumber: id }),
  DisputeList: () => import('./disputes/DisputeList'),
} satisfies FeatureRoutes;
