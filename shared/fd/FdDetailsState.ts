import { createGlobalState } from '../../core/records/createGlobalState';

/**
 * Minimum, maximum and suggested amounts of a fixed deposit, in whole rupees. These are default values until the
 * backend has sent its own values. `isKnown` is true after that.
 */
export const FdDetailsState = createGlobalState(() => ({
  config: {
    onboarding: {
      FD_MINIMUM: 5000,
      FD_MAXIMUM: 100_000,
      FD_SELECTION: [5000, 10_000, 20_000, 50_000],
      isKnown: false,
    },
    topUp: { FD_MINIMUM: 2000, FD_MAXIMUM: 100_000, FD_SELECTION: [2000, 10_000, 50_000], isKnown: false },
    metalStatus: { isVisible: true, amountRequiredToUnlock: 50_000 },
  },
}));
