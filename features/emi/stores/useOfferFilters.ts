import { useState } from 'react';
import type { Offer } from '../../../shared/rewards/offers/Offer';

/** Chips are marked first and applied later: what is marked changes no list yet. */
export function useOfferFilters(offers: readonly Offer[]) {
  const [marked, setMarked] = useState<readonly string[]>([]);
  const [applied, setApplied] = useState<readonly string[]>([]);
  const allFilters = [...new Set(offers.flatMap(({ category }) => category))];
  const flipped = (title: string) =>
    marked.includes(title) ? marked.filter((other) => other !== title) : [...marked, title];

  return {
    allFilters,
    marked,
    /** In the order of all. */
    applied: allFilters.filter((title) => applied.includes(title)),
    shown:
      applied.length === 0
        ? offers
        : offers.filter(({ category }) => category.some((each) => applied.includes(each))),
    mark: (title: string) => setMarked(flipped(title)),
    apply: () => setApplied(marked),
    /** A chip above the list takes all that was marked since with it. */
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
