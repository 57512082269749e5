import { parseAmount } from '../../../core/helpers/money';
import type { StoreItem } from '../../../shared/store/products/StoreItem';

type Bounds = Pick<StoreItem, 'minPrice' | 'maxPrice'>;

/** "₹ 1,00,000" is a hundred thousand, and paise are cut. 0 is no amount. */
export function readGiftAmount(typed: string): number {
  const amount = Math.trunc(parseAmount(typed.replace('₹', '')));
  return Number.isFinite(amount) ? amount : 0;
}

/** Why no gift card of that amount can be bought; empty where it can. */
export function amountErrorOf(amount: number, { minPrice = 0, maxPrice = 0 }: Bounds): string {
  if (amount === 0 || amount < minPrice) return `Please enter amount above ₹ ${minPrice}`;
  return amount > maxPrice ? `Please enter amount below ₹ ${maxPrice}` : '';
}
