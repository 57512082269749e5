import type { RouteName } from '../../../core/navigation/Routes';
import type { AccountChoice } from '../linking/AccountLinking';
import type { PaymentInfo } from './UPIPayment';

type CollectAction = 'APPROVE' | 'DECLINE' | 'APPROVE_MANDATE' | 'DECLINE_MANDATE';

/**
 * Kind of a UPI payment:
 * - "INTENT": the customer pays with a payment link, for example from a store's app.
 * - "MANDATE_INTENT": the customer sets up automatic payments with a link.
 * - "COLLECT": somebody has requested money, and the customer pays or declines.
 * - "MANDATE_COLLECT": somebody has requested automatic payments, and the customer approves or declines them.
 * - "P2P_PAY": the customer sends money on the payment SDK's own page.
 */
export type PaymentType = 'INTENT' | 'MANDATE_INTENT' | 'COLLECT' | 'MANDATE_COLLECT' | 'P2P_PAY';

/**
 * Source of the payment: a link or a collect request. For a collect request, this object contains all fields of the
 * request.
 */
export interface PaymentData {
  paymentType?: PaymentType;
  intentUrl?: string;
  collectActionType?: CollectAction;
  [field: string]: unknown;
}

export interface PaymentRequest {
  paymentData: PaymentData;
  /** Page where the payment started. Undefined if the app was still on its launch screen. */
  paymentInitiatedFrom?: string;
  /**
   * Amount and note that the customer entered for a payment that failed. The form for the next attempt starts with
   * these values.
   */
  typed?: Partial<Pick<PaymentInfo, 'amount' | 'note'>>;
}

/** Payment data at the moment when the customer pressed Pay. Later changes in the app don't affect this copy. */
export interface Payment {
  paymentData: PaymentData;
  paymentInfo?: Partial<PaymentInfo>;
  selectedAccount?: AccountChoice;
}

/** Navigation options of the payment status page. */
export interface Onward {
  /**
   * Page to open when the customer leaves the payment status page. "below" only closes the status page, so that the
   * page below it is visible again.
   */
  wayBack: RouteName | 'below';
  /**
   * "PAGE": the status page closes automatically after a successful payment. "APP": the whole app closes, because the
   * customer came from another app.
   */
  closes?: 'PAGE' | 'APP';
  /** Payment to start when the customer presses "Try again" after a failed payment. */
  again?: PaymentRequest;
}
