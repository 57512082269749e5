import type { RouteName } from '../../../core/navigation/Routes';
import type { AccountChoice } from '../linking/AccountLinking';
import type { PaymentInfo } from './UPIPayment';

type CollectAction = 'APPROVE' | 'DECLINE' | 'APPROVE_MANDATE' | 'DECLINE_MANDATE';

/** A link to pay or to a mandate, somebody's request for money or for a mandate, or a payment on the SDK's own page. */
export type PaymentType = 'INTENT' | 'MANDATE_INTENT' | 'COLLECT' | 'MANDATE_COLLECT' | 'P2P_PAY';

/** What asks for the payment. A request of somebody else brings its whole record along. */
export interface PaymentData {
  paymentType?: PaymentType;
  intentUrl?: string;
  collectActionType?: CollectAction;
  [field: string]: unknown;
}

export interface PaymentRequest {
  paymentData: PaymentData;
  /** Where the payment leads back to; absent when the app stood on its launch screen. */
  paymentInitiatedFrom?: string;
  /** What the customer had typed, for a payment that is made again. */
  typed?: Partial<Pick<PaymentInfo, 'amount' | 'note'>>;
}

/** What is sent: as the customer saw it at the press, whatever the app shows by the time it goes out. */
export interface Payment {
  paymentData: PaymentData;
  paymentInfo?: Partial<PaymentInfo>;
  selectedAccount?: AccountChoice;
}

/** How a payment that began in the app goes on from the page that tells its end. */
export interface Onward {
  /** "below": the page over which the end was told. */
  wayBack: RouteName | 'below';
  /** After a moment: the page, or the whole app for a customer who came from another one. */
  closes?: 'PAGE' | 'APP';
  /** The same payment once more, after one that surely didn't go. */
  again?: PaymentRequest;
}
