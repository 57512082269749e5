import { id } from '../../core/navigation/linkParams';
import { deepLink, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { FdAccount } from '../../shared/fd/deposits';
import type { Reissuance } from '../../shared/fd/metalCard/reissuanceRequests';
import type { MigrationOffer } from '../../shared/fd/migrationData';

/** Where a deposit stands. `orderId`: the payment whose refund can be looked at. */
type DepositStatus = { status?: string; orderId?: string } | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** "CREATE": the deposit is to be paid. Another one is what became of its payment. */
    FDCreation: { status?: string } | undefined;
    /** Rupees, where they are known. */
    BankTransfer: { amount?: number } | undefined;
    BankTransferTransactionDetails: undefined;
    /** The day of the payment. */
    FDCreationSuccess: { date?: string } | undefined;
    /** Why: a key of its reasons. */
    FDPaymentFailed: { screen?: string } | undefined;
    FDStatusScreen: DepositStatus;
    LiteFDStatus: DepositStatus;
    RefundPending: undefined;
    MyFDPage: undefined;
    YourFDDetailsScreen: { data?: FdAccount } | undefined;
    /** The payment that is sent back. */
    RefundDetails: { orderId?: string } | undefined;
    /** What the card tab's banner has learned of it. */
    MetalUpgrade: { refData?: Reissuance } | undefined;
    SelectFDScreen: undefined;
    /** Rupees; the smallest top-up where nothing is said. */
    TopUpConfirmScreen: { fdAmount?: number } | undefined;
    /** Of a payment that is to be made ("CREATE") the amount must be known. `isRefunded`: the last one was. */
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
    /** As a banner has read it, and the page that the banner stands on. */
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
  // Opens an account for the customer as it shows.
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
  // These can't be left or lead on by themselves, and the last one may end with a blocked card.
  MigrationInProcess: noDeepLink(() => import('./migration/progress/MigrationInProcess')),
  MigrationPending: noDeepLink(() => import('./migration/progress/MigrationPending')),
  OutstandingStatusBeforeMigration: noDeepLink(
    () => import('./migration/closure/OutstandingStatusBeforeMigration'),
  ),
  OldFdDetailsScreen: () => import('./migration/oldDeposits/OldFdDetailsScreen'),
} satisfies FeatureRoutes;
