import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    FDCreation: OpenParams;
    BankTransfer: OpenParams;
    BankTransferTransactionDetails: OpenParams;
    FDCreationSuccess: OpenParams;
    FDPaymentFailed: OpenParams;
    FDStatusScreen: OpenParams;
    MyFDPage: OpenParams;
    YourFDDetailsScreen: OpenParams;
    RefundDetails: OpenParams;
    RefundPending: OpenParams;
    MetalUpgrade: OpenParams;
    SelectFDScreen: OpenParams;
    TopUpConfirmScreen: OpenParams;
    PaymentScreen: OpenParams;
    FDConfirmationPending: OpenParams;
    LimitIncreaseLandingPage: OpenParams;
    LiteFDStatus: OpenParams;
    PostIncreaseFD: OpenParams;
    MigrationScreen: OpenParams;
    MigrationImportant: OpenParams;
    MigrationInProcess: OpenParams;
    MigrationPending: OpenParams;
    OutstandingStatusBeforeMigration: OpenParams;
    OldFdDetailsScreen: OpenParams;
  }
}

export const fdRoutes = {
  FDCreation: noLink(notBuiltYet),
  BankTransfer: notBuiltYet,
  BankTransferTransactionDetails: notBuiltYet,
  FDCreationSuccess: noLink(notBuiltYet),
  FDPaymentFailed: noLink(notBuiltYet),
  FDStatusScreen: notBuiltYet,
  MyFDPage: notBuiltYet,
  YourFDDetailsScreen: noLink(notBuiltYet),
  RefundDetails: notBuiltYet,
  RefundPending: notBuiltYet,
  MetalUpgrade: notBuiltYet,
  SelectFDScreen: notBuiltYet,
  TopUpConfirmScreen: noLink(notBuiltYet),
  PaymentScreen: noLink(notBuiltYet),
  FDConfirmationPending: notBuiltYet,
  LimitIncreaseLandingPage: notBuiltYet,
  LiteFDStatus: notBuiltYet,
  PostIncreaseFD: notBuiltYet,
  MigrationScreen: noLink(notBuiltYet),
  MigrationImportant: notBuiltYet,
  MigrationInProcess: notBuiltYet,
  MigrationPending: notBuiltYet,
  OutstandingStatusBeforeMigration: notBuiltYet,
  OldFdDetailsScreen: notBuiltYet,
} satisfies AreaRoutes;
