import type { OwnerSeal } from './ownerSeal';

/** Browsers don't support the biometric key. */
export const ownerSeal: OwnerSeal = {
  isPossible: async () => false,
  asksWhenMade: () => false,
  make: async () => {},
  open: async () => false,
  remove: async () => {},
  release() {},
};
