import type { StoreItem } from '../../../shared/store/products/StoreItem';

const stepFor = (most: number) => (most <= 5000 ? 500 : most <= 10_000 ? 2500 : 5000);

/**
 * Returns the amounts to suggest for a gift card: its fixed amounts if it has any, otherwise rounded amounts up to its
 * maximum price.
 */
export function suggestedAmounts({
  minPrice = 0,
  maxPrice = 0,
  denominationPriceList,
}: Pick<StoreItem, 'minPrice' | 'maxPrice' | 'denominationPriceList'>): number[] {
  if (denominationPriceList.length > 0) return [...new Set(denominationPriceList)];
  const step = stepFor(maxPrice);
  const amounts = [4, 2, 1.5, 1].map((part) => {
    const rounded = Math.round(maxPrice / part / step) * step;
    return Math.max(minPrice, Math.min(maxPrice, rounded));
  });
  return [...new Set(amounts)].filter((amount) => amount > 0);
}
