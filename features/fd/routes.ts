import { id } from '../../core/navigation/linkParams';
import { deepLink, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { FdAccount } from '../../shared/fd/deposits';
import type { Reissuance } from '../../shared/fd/metalCard/reissuanceRequests';
import type { MigrationOffer } from '../../shared/fd/migrationData';

/**
 * Parameters of the FD status pages. If `orderId` (the id of a refunded payment) is set, the page has a button that
 * opens the refund.
 */
type DepositStatus = { status?: string; orderId?: string } | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** "CREATE" if the customer should pay for the FD. Any other status is the result of a payment. */
    FDCreation: { status?: string } | undefined;
    /** Amount that the customer should transfer, in rupees. Undefined if the amount is unknown. */
    BankTransfer: { amount?: number } | undefined;
    BankTransferTransactionDetails: undefined;
    FDCreationSuccess: { date?: string } | undefined;
    /** Reason for the failure: a key of `reasons` in `FDPaymentFailed`. */
    FDPaymentFailed: { screen?: string } | undefined;
    FDStatusScreen: DepositStatus;
    LiteFDStatus: DepositStatus;
    RefundPending: undefined;
    MyFDPage: undefined;
    YourFDDetailsScreen: { data?: FdAccount } | undefined;
    /** Id of the payment that was refunded. */
    RefundDetails: { orderId?: string } | undefined;
    /** Metal card offer that the banner on the card tab has loaded. */
    MetalUpgrade: { refData?: Reissuance } | undefined;
    SelectFDScreen: undefined;
    /** Amount in rupees that the customer adds to the FD (top-up). By default, the smallest possible amount. */
    TopUpConfirmScreen: { fdAmount?: number } | undefined;
    /**
     * `newFDAmount` is required with the status "CREATE". `isRefunded` is true if the customer's last payment was
     * refunded.
     */
    PaymentScreen:
      | {
          status?: string;
          newFDAmount?: number;
          calledFrom?: string;
          isRefunded?: boolean;
          txnId?: string;
        }
      | undefined;
    FDConfirmationPending: undefined;
    LimitIncreaseLandingPage: undefined;
    PostIncreaseFD: undefined;
    /**
     * `data` is the offer to migrate to another card, and `migrationScreen` the page whose banner has opened this page.
     */
    MigrationScreen: { data?: MigrationOffer; migrationScreen?: string } | undefined;
    MigrationImportant: undefined;
    MigrationInProcess: undefined;
    MigrationPending: undefined;
    OutstandingStatusBeforeMigration: undefined;
    OldFdDetailsScreen: undefined;
  }
}

export const fdRoutes = {
  FDCreation: noDeepLink(() => import('./firstDeposit/FDCreation')),
  // Deep links can't open this page, because it creates a bank account for the customer as soon as it opens.
  BankTransfer: noDeepLink(() => import('./transfer/BankTransfer')),
  BankTransferTransactionDetails: () => import('./transfer/BankTransferTransactionDetails'),
  FDCreationSuccess: noDeepLink(() => import('./firstDeposit/FDCreationSuccess')),
  FDPaymentFailed: noDeepLink(() => import('./firstDeposit/FDPaymentFailed')),
  FDStatusScreen: () => import('./status/FdStatusPage'),
  LiteFDStatus: () => import('./status/FdStatusPage'),
  RefundPending: () => import('./status/RefundPending'),
  MyFDPage: () => import('./deposits/MyFDPage'),
  YourFDDetailsScreen: noDeepLink(() => import('./deposits/YourFDDetailsScreen')),
  RefundDetails: deepLink(() => import('./status/RefundDetails'), { orderId: id }),
  MetalUpgrade: () => import('./deposits/MetalUpgrade'),
  SelectFDScreen: () => import('./topUp/SelectFDScreen'),
  TopUpConfirmScreen: noDeepLink(() => import('./topUp/TopUpConfirmScreen')),
  PaymentScreen: noDeepLink(() => import('./topUp/PaymentScreen')),
  FDConfirmationPending: () => import('./topUp/FDConfirmationPending'),
  LimitIncreaseLandingPage: () => import('./topUp/LimitIncreaseLandingPage'),
  PostIncreaseFD: () => import('./topUp/PostIncreaseFD'),
  MigrationScreen: noDeepLink(() => import('./migration/offer/MigrationScreen')),
  MigrationImportant: () => import('./migration/progress/MigrationImportant'),
  // Deep links can't open these three pages of the migration to another card, because the pages continue automatically
  // or can't be left. `OutstandingStatusBeforeMigration` can even block the card.
  MigrationInProcess: noDeepLink(() => import('./migration/progress/MigrationInProcess')),
  MigrationPending: noDeepLink(() => import('./migration/progress/MigrationPending')),
  OutstandingStatusBeforeMigration: noDeepLink(
    () => import('./migration/closure/OutstandingStatusBeforeMigration'),
  ),
  OldFdDetailsScreen: () => import('./migration/oldDeposits/OldFdDetailsScreen'),
} satisfies FeatureRoutes;
