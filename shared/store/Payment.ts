import { keysAsValues } from '../../core/helpers/keysAsValues';

export const Payment = {
  /** Result of a payment. "FAILURE" is only a filter value of the UPI history. */
  paymentStatus: keysAsValues('SUCCESS', 'FAIL', 'PENDING', 'ERROR', 'CANCEL', 'FAILURE'),
  /** Kinds of orders. Gift cards are "VOUCHER" in the app and "STORE" in the backend. */
  services: keysAsValues('STORE', 'VOUCHER', 'RENT', 'FACILITIES', 'BILL', 'PHYSICAL_GOODS'),
  /** Reasons why a payment ended without an order status. After "WEB_LOAD_ERROR", money may have been debited. */
  errorType: keysAsValues('API_ERROR', 'WEB_LOAD_ERROR'),
};

export type OrderService = keyof typeof Payment.services;
