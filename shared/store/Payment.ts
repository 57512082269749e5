import { keysAsValues } from '../../core/helpers/keysAsValues';

/** The words of what is bought and paid within the app. */
export const Payment = {
  /** How a payment ended; "FAILURE" is the word by which the UPI history is filtered. */
  paymentStatus: keysAsValues('SUCCESS', 'FAIL', 'PENDING', 'ERROR', 'CANCEL', 'FAILURE'),
  /** What an order is for. Gift cards are ordered as "VOUCHER", which the backend knows as "STORE". */
  services: keysAsValues('STORE', 'VOUCHER', 'RENT', 'FACILITIES', 'BILL', 'PHYSICAL_GOODS'),
  /** Why a payment has no outcome. After "WEB_LOAD_ERROR" nobody knows whether money has moved. */
  errorType: keysAsValues('API_ERROR', 'WEB_LOAD_ERROR'),
};

export type OrderService = keyof typeof Payment.services;
