import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    OpenDashboard: OpenParams;
    UPI: OpenParams;
    UPIPayment: OpenParams;
    ActivatingUpiId: OpenParams;
    CreateActivateUpiId: OpenParams;
    VerifyMobileNumber: OpenParams;
    PayScreen: OpenParams;
    PaymentState: OpenParams;
    PendingRequest: OpenParams;
    GetUPIId: OpenParams;
    QRCodeScan: OpenParams;
    SendMoney: OpenParams;
    UpiLandingPage: OpenParams;
  }
}

export const upiRoutes = {
  OpenDashboard: notBuiltYet,
  UPI: noLink(notBuiltYet),
  UPIPayment: noLink(notBuiltYet),
  ActivatingUpiId: noLink(notBuiltYet),
  CreateActivateUpiId: noLink(notBuiltYet),
  VerifyMobileNumber: noLink(notBuiltYet),
  PayScreen: noLink(notBuiltYet),
  PaymentState: noLink(notBuiltYet),
  PendingRequest: noLink(notBuiltYet),
  GetUPIId: noLink(notBuiltYet),
  QRCodeScan: noLink(notBuiltYet),
  SendMoney: noLink(notBuiltYet),
  UpiLandingPage: notBuiltYet,
} satisfies AreaRoutes;
