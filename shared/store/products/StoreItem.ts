import { arrayAt, booleanAt, idAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';

/** A gift card or a home-service plan, as far as the backend describes it. */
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
