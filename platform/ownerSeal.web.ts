import type { OwnerSeal } from './ownerSeal';

/** A browser knows no fingers. */
export const ownerSeal: OwnerSeal = {
  isPossible: async () => false,
  asksWhenMade: () => false,
  make: async () => {},
  open: async () => false,
  remove: async () => {},
  release() {},
};
