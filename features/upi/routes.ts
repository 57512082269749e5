import {
  alsoWithoutCard,
  appOnly,
  type FeatureRoutes,
  noDeepLink,
  type RouteName,
} from '../../core/navigation/Routes';
import type { PaymentResult } from '../../shared/upi/bridge/payments';
import type { TransactionReference } from '../../shared/upi/details/TransactionReference';
import type { Onward } from '../../shared/upi/payment/PaymentRequest';
import type { PaymentInfo } from '../../shared/upi/payment/UPIPayment';
import type { PspPayment } from './olderUpi/paymentOutcome';

declare module '../../core/navigation/Routes' {
  interface Routes {
    OpenDashboard: undefined;
    /** The UPI navigator passes these parameters to its first page, `UPILoader`. */
    UPI: { status: string; processType: string; data?: unknown } | undefined;
    UPILoader: { status: string; processType: string; data?: unknown } | undefined;
    Setup: { status?: string; processType?: string } | undefined;
    UPIManagement: { processType?: string } | undefined;
    UPIPayment: undefined;
    /**
     * `onward` contains the page that opens next, and other options. Without `onward`, for example after a payment on
     * the SDK's own page, the customer returns to the page where they opened UPI.
     */
    UpiTransactionStatus:
      | { transactionData: PaymentResult & Partial<PaymentInfo>; onward?: Onward }
      | undefined;
    UPITransactionDetails: { transactionData: TransactionReference; returnScreen?: RouteName } | undefined;
    UPICollectRequests: undefined;
    LinkRupay: undefined;
    ActivatingUpiId: undefined;
    VerifyMobileNumber: undefined;
    /** Text of the SMS that verifies the customer's number. */
    CreateActivateUpiId: { encryptedMessage: string };
    /** Payee: UPI ID (`pa`), name (`pn`), amount (`am`) and merchant category code (`mc`). */
    PayScreen: { pa: string; pn?: string; am?: string; mc?: string };
    PaymentState: PspPayment;
    PendingRequest: { name: string; txnId: string; pa: string; am: string; remark?: string };
    GetUPIId: undefined;
    QRCodeScan: undefined;
    /** The page checks `payeeUpiId` as soon as it opens. */
    SendMoney: { payeeUpiId?: string } | undefined;
    UpiLandingPage: undefined;
  }
}

export const upiRoutes = alsoWithoutCard({
  // Home page of customers who only use UPI. Links and push notifications can't open this page.
  OpenDashboard: appOnly(() => import('./openDashboard/OpenDashboard')),
  UPI: noDeepLink({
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
  ActivatingUpiId: noDeepLink(() => import('./olderUpi/VerifyMobileNumber')),
  VerifyMobileNumber: noDeepLink(() => import('./olderUpi/VerifyMobileNumber')),
  CreateActivateUpiId: appOnly(() => import('./olderUpi/CreateActivateUpiId')),
  PayScreen: noDeepLink(() => import('./olderUpi/PayScreen')),
  PaymentState: appOnly(() => import('./olderUpi/PaymentState')),
  PendingRequest: noDeepLink(() => import('./olderUpi/PendingRequest')),
  GetUPIId: noDeepLink(() => import('./olderUpi/GetUPIId')),
  QRCodeScan: noDeepLink(() => import('./olderUpi/QRCodeScan')),
  SendMoney: noDeepLink(() => import('./olderUpi/SendMoney')),
  UpiLandingPage: () => import('./olderUpi/UpiLandingPage'),
} satisfies FeatureRoutes);
