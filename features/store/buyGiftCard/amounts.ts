import { parseAmount } from '../../../core/helpers/money';
import type { StoreItem } from '../../../shared/store/products/StoreItem';

type Bounds = Pick<StoreItem, 'minPrice' | 'maxPrice'>;

/** Parses a typed amount and drops the paise: "₹ 1,00,000.50" → 100000. Returns 0 if the text isn't an amount. */
export function readGiftAmount(typed: string): number {
  const amount = Math.trunc(parseAmount(typed.replace('₹', '')));
  return Number.isFinite(amount) ? amount : 0;
}

export function amountErrorOf(amount: number, { minPrice = 0, maxPrice = 0 }: Bounds): string {
  if (amount === 0 || amount < minPrice) return `Please enter ₹ ${minPrice || 1} or more`;
  return amount > maxPrice ? `Please enter ₹ ${maxPrice} or less` : '';
}
