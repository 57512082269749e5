import { createStore } from '../../core/stores/createStore';

/** How a payment came about: a link to pay or to a mandate, or to a person on the SDK's own page. */
export type PaymentType = 'INTENT' | 'MANDATE_INTENT' | 'P2P_PAY';

interface PaymentRequest {
  paymentData: { intentUrl?: string; paymentType?: PaymentType };
  /** Where the payment leads back to; absent when the app stood on its launch screen. */
  paymentInitiatedFrom?: string;
}

interface UpiPaymentState extends PaymentRequest {
  /** Puts a new request in the place of whatever the last payment left. */
  startPayment(request: PaymentRequest): void;
}

/** The UPI payment that is being made. */
export const useUpiPayment = createStore<UpiPaymentState>((set, _get, store) => ({
  paymentData: {},
  startPayment: (request) => set({ ...store.getInitialState(), ...request }, true),
}));
