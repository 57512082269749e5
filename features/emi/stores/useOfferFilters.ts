import { useState } from 'react';
import type { Offer } from '../../../shared/rewards/offers/Offer';

/** Returns the filters for a list of offers. Selected filters change the list only after `apply` is called. */
export function useOfferFilters(offers: readonly Offer[]) {
  const [marked, setMarked] = useState<readonly string[]>([]);
  const [applied, setApplied] = useState<readonly string[]>([]);
  const allFilters = [...new Set(offers.flatMap(({ category }) => category))];
  const flipped = (title: string) =>
    marked.includes(title) ? marked.filter((other) => other !== title) : [...marked, title];

  return {
    allFilters,
    marked,
    applied: allFilters.filter((title) => applied.includes(title)),
    shown:
      applied.length === 0
        ? offers
        : offers.filter(({ category }) => category.some((each) => applied.includes(each))),
    mark: (title: string) => setMarked(flipped(title)),
    apply: () => setApplied(marked),
    /** Deselects a filter and applies all filters that are still selected. */
    remove(title: string) {
      const left = flipped(title);
      setMarked(left);
      setApplied(left);
    },
    clear() {
      setMarked([]);
      setApplied([]);
    },
  };
}
