import { keysAsValues } from '../../core/helpers/keysAsValues';

export const Payment = {
  /** Result of a payment. "FAILURE" is only a filter value of the UPI history. */
  paymentStatus: keysAsValues('SUCCESS', 'FAIL', 'PENDING', 'ERROR', 'CANCEL', 'FAILURE'),
  /** What an order is for. Gift cards are "VOUCHER" in the app and "STORE" in the backend. */
  services: keysAsValues('STORE', 'VOUCHER', 'RENT', 'FACILITIES', 'BILL', 'PHYSICAL_GOODS'),
  /** Reasons why a payment has no result. After "WEB_LOAD_ERROR", it is unknown whether money was debited. */
  errorType: keysAsValues('API_ERROR', 'WEB_LOAD_ERROR'),
};

export type OrderService = keyof typeof Payment.services;
