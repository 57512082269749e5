import type { OwnerSeal } from './ownerSeal';

/** Browsers have no keychain that opens with a fingerprint or face, so `isPossible` always returns false. */
export const ownerSeal: OwnerSeal = {
  isPossible: async () => false,
  asksWhenMade: () => false,
  make: async () => {},
  open: async () => false,
  remove: async () => {},
  release() {},
};
