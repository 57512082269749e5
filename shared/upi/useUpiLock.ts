import { createSessionStore } from '../../core/stores/createSessionStore';

/** Why UPI can't be used on this phone. */
export const DisableUpiStateType = {
  UPDATE_REQUIRED: 'UPDATE_REQUIRED',
  ACCESS_LOCKED: 'ACCESS_LOCKED',
} as const;

interface UpiLock {
  disableUPIUseState?: keyof typeof DisableUpiStateType;
  lock(reason: keyof typeof DisableUpiStateType): void;
  /** The provider has let this phone in again; an app that must be updated still must. */
  unlock(): void;
}

/** Every UPI flow asks it before it starts. It outlives the resets of the other UPI stores. */
export const useUpiLock = createSessionStore<UpiLock>((set, get) => ({
  disableUPIUseState: undefined,
  lock: (disableUPIUseState) => set({ disableUPIUseState }),
  unlock() {
    if (get().disableUPIUseState === DisableUpiStateType.ACCESS_LOCKED)
      set({ disableUPIUseState: undefined });
  },
}));
