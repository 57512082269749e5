import {
  type AreaRoutes,
  noLink,
  notBuiltYet,
  type OpenParams,
  type RouteName,
} from '../../core/navigation/Routes';
import type { PaymentResult } from './bridge/payments';
import type { TransactionReference } from './details/TransactionReference';
import type { Onward } from './payment/PaymentRequest';
import type { PaymentInfo } from './payment/UPIPayment';

declare module '../../core/navigation/Routes' {
  interface Routes {
    OpenDashboard: undefined;
    /** Its parameters are those of its first page. */
    UPI: { status: string; processType: string; data?: unknown } | undefined;
    UPILoader: { status: string; processType: string; data?: unknown } | undefined;
    Setup: { status?: string; processType?: string; data?: unknown } | undefined;
    UPIManagement: { processType?: string } | undefined;
    UPIPayment: undefined;
    /** `onward` is for payments that began in the app; the SDK's own pages lead back to where UPI was opened. */
    UpiTransactionStatus:
      | { transactionData: PaymentResult & Partial<PaymentInfo>; onward?: Onward }
      | undefined;
    UPITransactionDetails: { transactionData: TransactionReference; returnScreen?: RouteName } | undefined;
    UPICollectRequests: undefined;
    LinkRupay: undefined;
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
  OpenDashboard: () => import('./openDashboard/OpenDashboard'),
  UPI: noLink({
    screens: {
      UPILoader: () => import('./stack/UPILoader'),
      Setup: () => import('./setup/SetupScreen'),
      UPIManagement: () => import('./stack/UPIManagement'),
      UPIPayment: () => import('./paymentPage/UpiPayment'),
      UpiTransactionStatus: () => import('./payment/UpiTransactionStatus'),
      UPITransactionDetails: () => import('./details/UPITransactionDetails'),
      UPICollectRequests: () => import('./collect/UPICollectRequests'),
      LinkRupay: () => import('./rupay/LinkRupay'),
    },
    transition: 'fade',
  }),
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
