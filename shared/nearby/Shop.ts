import { required } from '../../core/errors/basicValidators';
import { booleanAt, numberAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import type { LatLng } from '../../platform/position';

/** One shop of a merchant. Of all but its id the backend may know nothing. */
export interface Shop {
  storeUuid: string;
  merchantName?: string;
  merchantLogoUrl?: string;
  categoryCode?: string;
  address?: string;
  /** How far away, as it is shown: "350 m". */
  distance?: string;
  contact?: string;
  place?: LatLng;
  storeLiked?: boolean;
  /** When the exclusive offer ends that the customer has activated there. */
  exclusiveOfferExpiry?: string | number;
  /** All of it, as the backend answered. */
  record: Record<string, unknown>;
}

/** Where something is; 0 stands for a place that nobody has entered. */
export function placeIn(record: unknown): LatLng | undefined {
  const [latitude, longitude] = [numberAt('lat', record), numberAt('lon', record)];
  return latitude && longitude ? { latitude, longitude } : undefined;
}

/** One without an id can't be asked about, liked or chosen. The answers spell it in two ways. */
export function shopOf(record: Record<string, unknown>): Shop | undefined {
  const storeUuid = stringAt('storeUuid', record) ?? stringAt('storeUUId', record);
  if (!storeUuid) return undefined;
  return {
    storeUuid,
    merchantName: stringAt('merchantName', record),
    merchantLogoUrl: stringAt('merchantLogoUrl', record),
    categoryCode: stringAt('categoryCode', record),
    address: stringAt('address', record),
    distance: stringAt('distance', record),
    contact: stringAt('contact', record),
    place: placeIn(record),
    storeLiked: booleanAt('storeLiked', record),
    exclusiveOfferExpiry:
      stringAt('exclusiveOfferExpiry', record) ?? numberAt('exclusiveOfferExpiry', record),
    record,
  };
}

export const shopsOf = (records: readonly Record<string, unknown>[]): Shop[] =>
  records.flatMap((record) => shopOf(record) ?? []);

/** The shops of an answer that says first whether there are any. */
export const physicalStoresIn = (answer: unknown): Shop[] =>
  required(booleanAt('storesAvailable', answer), 'storesAvailable')
    ? shopsOf(required(objectsAt('physicalStores', answer), 'physicalStores'))
    : [];
