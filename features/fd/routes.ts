import { id } from '../../core/navigation/linkParams';
import { deepLink, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { FdAccount } from '../../shared/fd/deposits';
import type { Reissuance } from '../../shared/fd/metalCard/reissuanceRequests';
import type { MigrationOffer } from '../../shared/fd/migrationData';

/** Status of an FD. `orderId` is the payment whose refund the page can open. */
type DepositStatus = { status?: string; orderId?: string } | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** "CREATE" to pay for the FD. Any other status is the result of a payment. */
    FDCreation: { status?: string } | undefined;
    /** Amount to transfer, in rupees. Undefined if the amount is unknown. */
    BankTransfer: { amount?: number } | undefined;
    BankTransferTransactionDetails: undefined;
    /** Date of the payment. */
    FDCreationSuccess: { date?: string } | undefined;
    /** Reason, as a key of `reasons` in `FDPaymentFailed`. */
    FDPaymentFailed: { screen?: string } | undefined;
    FDStatusScreen: DepositStatus;
    LiteFDStatus: DepositStatus;
    RefundPending: undefined;
    MyFDPage: undefined;
    YourFDDetailsScreen: { data?: FdAccount } | undefined;
    /** `orderId` is the id of the refunded payment. */
    RefundDetails: { orderId?: string } | undefined;
    /** Offer that the banner on the card tab has loaded. */
    MetalUpgrade: { refData?: Reissuance } | undefined;
    SelectFDScreen: undefined;
    /** Top-up amount in rupees. The default is the smallest top-up. */
    TopUpConfirmScreen: { fdAmount?: number } | undefined;
    /** With the status "CREATE", `newFDAmount` is required. `isRefunded` is true if the last payment was refunded. */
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
    /** `data` is the offer that a banner has loaded, `migrationScreen` is the page with the banner. */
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
  // Links can't open this page, because it creates a bank account for the customer.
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
  // Links can't open these pages, because the customer can't leave them or they continue automatically.
  // `OutstandingStatusBeforeMigration` may even block the card.
  MigrationInProcess: noDeepLink(() => import('./migration/progress/MigrationInProcess')),
  MigrationPending: noDeepLink(() => import('./migration/progress/MigrationPending')),
  OutstandingStatusBeforeMigration: noDeepLink(
    () => import('./migration/closure/OutstandingStatusBeforeMigration'),
  ),
  OldFdDetailsScreen: () => import('./migration/oldDeposits/OldFdDetailsScreen'),
} satisfies FeatureRoutes;
