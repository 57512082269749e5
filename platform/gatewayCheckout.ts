import { requireNativeModule } from './optionalNativeModule';

/** The payment gateway's own pages, on which a customer pays an order. */
export interface Checkout {
  /**
   * Resolves when the customer was through with it and rejects when it was closed or has failed. Neither says what
   * became of the money. It always ends in one of the two.
   */
  open(order: Record<string, unknown>): Promise<void>;
}

export const gatewayCheckout: Checkout = {
  open: async (order) => void (await requireNativeModule<Checkout>('RazorpayCheckout').open(order)),
};
