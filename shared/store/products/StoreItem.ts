import { flagAt, idAt, listAt, textAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';

/** A gift card or a home-service plan, as far as the company describes it. */
export interface StoreItem {
  itemNo: string;
  name: string;
  iconUrl?: string;
  /** The first of its tags: "Best Seller". */
  tag?: string;
  tagLine?: string;
  minPrice?: number;
  maxPrice?: number;
  availableLimit?: number;
  /** Where the item comes in certain amounts only. */
  denominationPriceList: number[];
  /** The item can't be bought now. */
  isDisable: boolean;
  shortDescription?: string;
  howToRedeem?: string;
  /** Its terms. */
  description?: string;
  /** The fields that are read elsewhere. */
  record: Readonly<Record<string, unknown>>;
}

export const storeItemOf = (record: Readonly<Record<string, unknown>>): StoreItem => ({
  itemNo: idAt('itemNo', record) ?? '',
  name: textAt('name', record) ?? '',
  iconUrl: textAt('iconUrl', record),
  tag: textAt('tags[0]', record),
  tagLine: textAt('tagLine', record),
  minPrice: amountAt('minPrice', record),
  maxPrice: amountAt('maxPrice', record),
  availableLimit: amountAt('availableLimit', record),
  denominationPriceList: (listAt('denominationPriceList', record) ?? []).flatMap(
    (amount) => amountAt('', amount) ?? [],
  ),
  isDisable: flagAt('isDisable', record) ?? false,
  shortDescription: textAt('shortDescription', record),
  howToRedeem: textAt('howToRedeem', record),
  description: textAt('description', record),
  record,
});
