import { arrayAt, booleanAt, idAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';

/** Gift card or home-service plan. */
export interface StoreItem {
  itemNo: string;
  name: string;
  iconUrl?: string;
  /** First of the item's tags, such as "Best Seller". */
  tag?: string;
  tagLine?: string;
  minPrice?: number;
  maxPrice?: number;
  availableLimit?: number;
  /** Available amounts in rupees. Empty if the customer can choose any amount. */
  denominationPriceList: number[];
  isDisable: boolean;
  shortDescription?: string;
  howToRedeem?: string;
  /** Terms and conditions. */
  description?: string;
  /** Item as it is in the backend's response, for fields that aren't listed here. */
  record: Readonly<Record<string, unknown>>;
}

export const storeItemOf = (record: Readonly<Record<string, unknown>>): StoreItem => ({
  itemNo: idAt('itemNo', record) ?? '',
  name: stringAt('name', record) ?? '',
  iconUrl: stringAt('iconUrl', record),
  tag: stringAt('tags[0]', record),
  tagLine: stringAt('tagLine', record),
  minPrice: amountAt('minPrice', record),
  maxPrice: amountAt('maxPrice', record),
  availableLimit: amountAt('availableLimit', record),
  denominationPriceList: (arrayAt('denominationPriceList', record) ?? []).flatMap(
    (amount) => amountAt('', amount) ?? [],
  ),
  isDisable: booleanAt('isDisable', record) ?? false,
  shortDescription: stringAt('shortDescription', record),
  howToRedeem: stringAt('howToRedeem', record),
  description: stringAt('description', record),
  record,
});
