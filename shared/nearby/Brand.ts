import { objectsAt, stringAt, stringsAt } from '../../core/helpers/lookups';
import type { LatLng } from '../../platform/position';
import { placeIn, type Shop } from './Shop';

/** A merchant with shops around the place that is looked at. */
export interface Brand {
  brandName: string;
  brandLogo?: string;
  categoryCode?: string;
  /** How far away the nearest one is, as it is shown. */
  nearestStoreDistance?: string;
  storeUuids: readonly string[];
  storePinDetails: readonly StorePin[];
}

/** A shop on the map. */
export interface StorePin {
  storeUuid: string;
  merchantName: string;
  place: LatLng;
}

export interface BrandShops {
  /** Of the brand, as the list has them. */
  storeUuids: readonly string[];
  /** The nearest first. */
  offerAroundMeStoreDetails: readonly Shop[];
  offerDescription?: string;
}

/** Nobody can find a shop without a place. */
export const pinsIn = (record: unknown): StorePin[] =>
  (objectsAt('storePinDetails', record) ?? []).flatMap((pin) => {
    const [storeUuid, place] = [stringAt('storeUuid', pin), placeIn(pin)];
    return storeUuid && place
      ? { storeUuid, place, merchantName: stringAt('merchantName', pin) ?? 'Store' }
      : [];
  });

/** Without a shop there is nowhere to go. */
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
