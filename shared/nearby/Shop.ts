import { needed } from '../../core/errors/basicValidators';
import { flagAt, numberAt, recordsAt, textAt } from '../../core/helpers/lookups';
import type { Place } from '../../platform/position';

/** One shop of a merchant. Of all but its id the company may know nothing. */
export interface Shop {
  storeUuid: string;
  merchantName?: string;
  merchantLogoUrl?: string;
  categoryCode?: string;
  address?: string;
  /** How far away, as it is shown: "350 m". */
  distance?: string;
  contact?: string;
  place?: Place;
  storeLiked?: boolean;
  /** When the exclusive offer ends that the customer has activated there. */
  exclusiveOfferExpiry?: string | number;
  /** All of it, as the company answered. */
  record: Record<string, unknown>;
}

/** Where something is; 0 stands for a place that nobody has entered. */
export function placeIn(record: unknown): Place | undefined {
  const [latitude, longitude] = [numberAt('lat', record), numberAt('lon', record)];
  return latitude && longitude ? { latitude, longitude } : undefined;
}

/** One without an id can't be asked about, liked or chosen. The answers spell it in two ways. */
export function shopOf(record: Record<string, unknown>): Shop | undefined {
  const storeUuid = textAt('storeUuid', record) ?? textAt('storeUUId', record);
  if (!storeUuid) return undefined;
  return {
    storeUuid,
    merchantName: textAt('merchantName', record),
    merchantLogoUrl: textAt('merchantLogoUrl', record),
    categoryCode: textAt('categoryCode', record),
    address: textAt('address', record),
    distance: textAt('distance', record),
    contact: textAt('contact', record),
    place: placeIn(record),
    storeLiked: flagAt('storeLiked', record),
    exclusiveOfferExpiry: textAt('exclusiveOfferExpiry', record) ?? numberAt('exclusiveOfferExpiry', record),
    record,
  };
}

export const shopsOf = (records: readonly Record<string, unknown>[]): Shop[] =>
  records.flatMap((record) => shopOf(record) ?? []);

/** The shops of an answer that says first whether there are any. */
export const physicalStoresIn = (answer: unknown): Shop[] =>
  needed(flagAt('storesAvailable', answer), 'storesAvailable')
    ? shopsOf(needed(recordsAt('physicalStores', answer), 'physicalStores'))
    : [];
