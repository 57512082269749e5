import { requireNativeModule } from './optionalNativeModule';

export interface Checkout {
  /**
   * Opens the payment gateway's page. Resolves when the customer has finished, and rejects if the page was closed or
   * failed. Neither result proves whether the order was paid.
   */
  open(order: Record<string, unknown>): Promise<void>;
}

export const gatewayCheckout: Checkout = {
  open: async (order) => void (await requireNativeModule<Checkout>('RazorpayCheckout').open(order)),
};
