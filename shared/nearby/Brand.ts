import { objectsAt, stringAt, stringsAt } from '../../core/helpers/lookups';
import type { LatLng } from '../../platform/position';
import { placeIn, type Shop } from './Shop';

export interface Brand {
  brandName: string;
  brandLogo?: string;
  categoryCode?: string;
  /** Formatted distance to the nearest store, for example "350 m". */
  nearestStoreDistance?: string;
  storeUuids: readonly string[];
  storePinDetails: readonly StorePin[];
}

export interface StorePin {
  storeUuid: string;
  merchantName: string;
  place: LatLng;
}

export interface BrandShops {
  storeUuids: readonly string[];
  /** Stores of the brand, the nearest first. */
  offerAroundMeStoreDetails: readonly Shop[];
  offerDescription?: string;
}

/** Parses the stores to show on the map. Stores without coordinates are left out. */
export const pinsIn = (record: unknown): StorePin[] =>
  (objectsAt('storePinDetails', record) ?? []).flatMap((pin) => {
    const [storeUuid, place] = [stringAt('storeUuid', pin), placeIn(pin)];
    return storeUuid && place
      ? { storeUuid, place, merchantName: stringAt('merchantName', pin) ?? 'Store' }
      : [];
  });

/** Parses the brands of a search result. Brands without stores are left out. */
export const brandsIn = (answer: unknown): Brand[] =>
  (objectsAt('storesMergeDTOS', answer) ?? []).flatMap((record) => {
    const storeUuids = stringsAt('storeUuids', record) ?? [];
    if (storeUuids.length === 0) return [];
    return {
      brandName: stringAt('brandName', record) ?? 'Store',
      brandLogo: stringAt('brandLogo', record),
      categoryCode: stringAt('categoryCode', record),
      nearestStoreDistance: stringAt('nearestStoreDistance', record),
      storeUuids,
      storePinDetails: pinsIn(record),
    };
  });
