import { createStore } from '../../core/stores/createStore';

/** Why UPI can't be used on this phone. */
export const DisableUpiStateType = {
  UPDATE_REQUIRED: 'UPDATE_REQUIRED',
  ACCESS_LOCKED: 'ACCESS_LOCKED',
} as const;

interface UpiManagement {
  disableUPIUseState?: keyof typeof DisableUpiStateType;
  changeState(changes: Partial<Pick<UpiManagement, 'disableUPIUseState'>>): void;
  /** Reads anew how UPI stands on this phone. */
  fetchLatestUpiState(): Promise<void>;
  /** Reads the payments, or the mandates, that others ask for. */
  handlePaymentRequest(): Promise<void>;
  handleAutopayRequest(): Promise<void>;
}

/** UPI on this phone. Only its lock is kept so far: the home shows nothing else that would have to be read anew. */
export const useUpiManagement = createStore<UpiManagement>((set) => ({
  changeState: (changes) => set(changes),
  fetchLatestUpiState: async () => {},
  handlePaymentRequest: async () => {},
  handleAutopayRequest: async () => {},
}));
