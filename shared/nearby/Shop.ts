import { required } from '../../core/errors/basicValidators';
import { booleanAt, numberAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import type { LatLng } from '../../platform/position';

/** Store of a merchant. The backend always returns the id, all other fields may be missing. */
export interface Shop {
  storeUuid: string;
  merchantName?: string;
  merchantLogoUrl?: string;
  categoryCode?: string;
  address?: string;
  /** Formatted distance from the customer, for example "350 m". */
  distance?: string;
  contact?: string;
  place?: LatLng;
  storeLiked?: boolean;
  /** End time of the exclusive offer that the customer has activated in this store. */
  exclusiveOfferExpiry?: string | number;
  /** Store as it is in the backend's response. */
  record: Record<string, unknown>;
}

/**
 * Parses coordinates. Returns undefined if they are missing or 0, because the backend sends 0 for unknown coordinates.
 */
export function placeIn(record: unknown): LatLng | undefined {
  const [latitude, longitude] = [numberAt('lat', record), numberAt('lon', record)];
  return latitude && longitude ? { latitude, longitude } : undefined;
}

/**
 * Parses a store. Returns undefined if the id is missing. The backend uses two spellings for the name of the id field.
 */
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

export const physicalStoresIn = (answer: unknown): Shop[] =>
  required(booleanAt('storesAvailable', answer), 'storesAvailable')
    ? shopsOf(required(objectsAt('physicalStores', answer), 'physicalStores'))
    : [];
