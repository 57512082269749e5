import { flagAt, idAt, textAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';

/** One thing in the shop's list. */
export interface ProductListingItem {
  itemNo: string;
  name: string;
  iconUrl?: string;
  /** Before the discount. */
  costPrice?: number;
  sellingPrice?: number;
  emiEnabled: boolean;
}

export const listingItemOf = (record: object): ProductListingItem => ({
  itemNo: idAt('itemNo', record) ?? '',
  name: textAt('name', record) ?? '',
  iconUrl: textAt('iconUrl', record),
  costPrice: amountAt('costPrice', record),
  sellingPrice: amountAt('sellingPrice', record),
  emiEnabled: flagAt('emiEnabled', record) ?? false,
});
