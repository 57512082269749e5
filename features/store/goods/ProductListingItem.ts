import { booleanAt, idAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';

export interface ProductListingItem {
  itemNo: string;
  name: string;
  iconUrl?: string;
  /** Price before the discount, in rupees. */
  costPrice?: number;
  sellingPrice?: number;
  emiEnabled: boolean;
}

export const listingItemOf = (record: object): ProductListingItem => ({
  itemNo: idAt('itemNo', record) ?? '',
  name: stringAt('name', record) ?? '',
  iconUrl: stringAt('iconUrl', record),
  costPrice: amountAt('costPrice', record),
  sellingPrice: amountAt('sellingPrice', record),
  emiEnabled: booleanAt('emiEnabled', record) ?? false,
});
