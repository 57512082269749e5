import { createStore } from '../../core/stores/createStore';

interface UpiManagement {
  /** Reads anew how UPI stands on this phone. */
  fetchLatestUpiState(): Promise<void>;
  /** Reads the payments, or the mandates, that others ask for. */
  handlePaymentRequest(): Promise<void>;
  handleAutopayRequest(): Promise<void>;
}

/** UPI on this phone. Only its lock is kept so far: the home shows nothing else that would have to be read anew. */
export const useUpiManagement = createStore<UpiManagement>(() => ({
  fetchLatestUpiState: async () => {},
  handlePaymentRequest: async () => {},
  handleAutopayRequest: async () => {},
}));
