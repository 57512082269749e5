import { createSessionStore } from '../../core/stores/createSessionStore';

/**
 * Reasons why UPI is locked on this phone: the app must be updated, or the payment provider doesn't allow UPI on this
 * phone.
 */
export const DisableUpiStateType = {
  UPDATE_REQUIRED: 'UPDATE_REQUIRED',
  ACCESS_LOCKED: 'ACCESS_LOCKED',
} as const;

interface UpiLock {
  disableUPIUseState?: keyof typeof DisableUpiStateType;
  lock(reason: keyof typeof DisableUpiStateType): void;
  /**
   * Unlocks UPI after the payment provider has allowed this phone again. UPI stays locked if the app must be updated.
   */
  unlock(): void;
}

/**
 * Store for the lock that every UPI flow checks before it starts. The lock has its own store, so that resetting the
 * other UPI stores doesn't unlock UPI.
 */
export const useUpiLock = createSessionStore<UpiLock>((set, get) => ({
  disableUPIUseState: undefined,
  lock: (disableUPIUseState) => set({ disableUPIUseState }),
  unlock() {
    if (get().disableUPIUseState === DisableUpiStateType.ACCESS_LOCKED)
      set({ disableUPIUseState: undefined });
  },
}));
