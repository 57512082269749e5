import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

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
  UPI: notBuiltYet,
  UPIPayment: notBuiltYet,
  ActivatingUpiId: notBuiltYet,
  CreateActivateUpiId: notBuiltYet,
  VerifyMobileNumber: notBuiltYet,
  PayScreen: notBuiltYet,
  PaymentState: notBuiltYet,
  PendingRequest: notBuiltYet,
  GetUPIId: notBuiltYet,
  QRCodeScan: notBuiltYet,
  SendMoney: notBuiltYet,
  UpiLandingPage: notBuiltYet,
} satisfies AreaRoutes;
