/*
 * Answers requests for stores around a position, for details of single stores, and for places
 * found by name. Most handlers read the position with `placeOf`, filter and sort stores with the
 * function that `distanceFrom` returns, and then build either small pins or full records. Likes
 * and the active offer come from `atShops`, so these answers follow what the store offer endpoints
 * have changed for the same customer.
 */
import type { LatLng } from '../../platform/position';
import { type Call, on, reply } from '../handlers';
import { pictureAddress } from '../pictures';
import { giftCards, listedGiftCard } from '../records/catalogue';
import { logoOf } from '../records/logos';
import type { Person } from '../records/person';
import {
  allShops,
  areaNear,
  areas,
  type Brand,
  brands,
  distanceBetween,
  type Shop,
  shopNamed,
} from '../records/shops';
import { atShops } from './shopOffers';

// Simulates the backend endpoints for nearby stores, and for the search for places.

const placeOf = (query: URLSearchParams, longitude = 'lon'): LatLng | undefined =>
  query.has('lat') && query.has(longitude)
    ? { latitude: Number(query.get('lat')), longitude: Number(query.get(longitude)) }
    : undefined;

/**
 * Rounds to tens of metres below 1 km and to one decimal above: 347 gives "350 m" and 1234 gives
 * "1.2 km".
 */
const textOf = (metres: number) =>
  metres < 1000 ? `${Math.round(metres / 10) * 10} m` : `${(metres / 1000).toFixed(1)} km`;

/**
 * A store without a place still gets a pin, but its `lat` and `lon` are undefined.
 */
const pin = ({ id, name, place }: Shop) => ({
  storeUuid: id,
  merchantName: name,
  lat: place?.latitude,
  lon: place?.longitude,
});

/**
 * Returns a store with its details, such as the address. The record contains the id as `storeUuid` and `storeUUId`,
 * because the backend uses both spellings.
 */
const shopRecord = (brand: Brand, shop: Shop, person: Person, host: string | null, from?: LatLng) => ({
  ...pin(shop),
  storeUUId: shop.id,
  enterpriseId: `en-${brand.name}`,
  merchantLogoUrl: logoOf(brand.name, host),
  categoryCode: brand.categoryCode,
  address: shop.address,
  contact: shop.contact,
  distance: from && shop.place && textOf(distanceBetween(from, shop.place)),
  storeLiked: atShops(person).liked.includes(shop.id),
});

/**
 * The id `x-` plus the store's id must stay the same as in `checkStoreExclusiveOffers` and
 * `activeStoreExclusiveOffers`, because activation refuses any other id.
 */
const offersOf = (brand: Brand, shop: Shop, host: string | null) => {
  const offer = (offerUUId: string, offerType: string, title: string) => ({
    offerUUId,
    storeUuid: shop.id,
    offerType,
    metaData: {
      data: {
        offerId: offerUUId,
        merchantName: brand.name,
        description: title,
        offerTitle: title,
        offerShortTitle: title,
        logUrl: logoOf(brand.name, host),
        bannerUrl: pictureAddress(host, 'banners/department-store-green'),
        termsAndConditions: [
          { title: 'Pay with your Quorvel card' },
          { title: 'Can’t be used with other offers' },
        ],
      },
    },
  });
  // The exclusive offer must come first, because `fetchOfferDetails` passes this order on. Static
  // offers are numbered by position from 0, so the second one of "cafe-1" has the id "o-cafe-1-1".
  return [
    ...(brand.exclusiveOffer ? [offer(`x-${shop.id}`, 'STORE_EXCLUSIVE_OFFER', brand.exclusiveOffer)] : []),
    ...brand.staticOffers.map((title, index) => offer(`o-${shop.id}-${index}`, 'STORE_STATIC_OFFER', title)),
  ];
};

/**
 * Takes the position first, so that the result can be used directly in `filter`, `map` and `sort`.
 * A store without a place is infinitely far away and therefore fails every radius check.
 */
const distanceFrom =
  (place: LatLng) =>
  (shop: Shop): number =>
    shop.place ? distanceBetween(place, shop.place) : Number.POSITIVE_INFINITY;

/**
 * Number of brands on a page, however many stores each brand has.
 */
const PAGE = 20;
const NEARBY_METRES = 10_000;

// Groups the stores by brand and sorts the brands by their nearest store. A brand stays in the
// list only if at least one of its stores is nearby.
on('getNearbyBrands', 'GET', ({ query, headers }) => {
  const place = placeOf(query);
  if (!place) return reply(400);
  const far = distanceFrom(place);
  // Without a search text, `name` is "", which every brand name includes, so the search then
  // excludes nothing.
  const [category, name] = [query.get('categories'), query.get('searchQuery')?.trim().toLowerCase() ?? ''];
  // Brands without nearby stores must be dropped before `nearest` is calculated, because
  // `Math.min` of an empty list is Infinity.
  const found = brands
    .filter(
      (brand) => (!category || brand.categoryCode === category) && brand.name.toLowerCase().includes(name),
    )
    .map((brand) => ({
      brand,
      shops: brand.shops.filter((shop) => far(shop) < NEARBY_METRES),
    }))
    .filter(({ shops }) => shops.length > 0)
    .map((each) => ({ ...each, nearest: Math.min(...each.shops.map(far)) }))
    .sort((a, b) => a.nearest - b.nearest);
  // Pages count from 1: page 2 starts at index 20 and ends before 40. A page after the last one is
  // empty, which sets `storesAvailable` to false.
  const start = (Number(query.get('page') ?? 1) - 1) * PAGE;
  const page = found.slice(start, start + PAGE);
  return {
    storesAvailable: page.length > 0,
    reloadPage: false,
    storesMergeDTOS: page.map(({ brand, shops, nearest }) => ({
      brandName: brand.name,
      brandLogo: logoOf(brand.name, headers.get('host')),
      categoryCode: brand.categoryCode,
      nearestStoreDistance: textOf(nearest),
      storeUuids: shops.map(({ id }) => id),
      storePinDetails: shops.map(pin),
    })),
  };
});

// If the radius is missing, `Number(null)` is 0 and no store is closer than that, so the list is
// empty.
on('fetchNearbyPins', 'GET', ({ query }) => {
  const place = placeOf(query);
  if (!place) return reply(400);
  const [category, radius] = [query.get('categoryCode'), Number(query.get('radiusInMeters'))];
  const far = distanceFrom(place);
  return {
    storePinDetails: allShops()
      .filter(({ brand, shop }) => far(shop) < radius && (!category || brand.categoryCode === category))
      .sort((a, b) => far(a.shop) - far(b.shop))
      .map(({ shop }) => pin(shop)),
  };
});

// Unknown ids are dropped silently. The request is refused only if no id is left or the position
// is missing.
on('fetchStoreDetails', 'GET', ({ query, headers, person }) => {
  const place = placeOf(query);
  const found = (query.get('storeUuids') ?? '').split(',').flatMap((id) => shopNamed(id) ?? []);
  if (!place || found.length === 0) return reply(400);
  const far = distanceFrom(place);
  // The brand of the first requested store is used for all records and for the description, so the
  // ids should belong to one brand. It is read before the sort, which reorders `found` in place.
  const [{ brand }] = found;
  return {
    offerAroundMeStoreDetails: found
      .sort((a, b) => far(a.shop) - far(b.shop))
      .map(({ shop }) => shopRecord(brand, shop, person, headers.get('host'), place)),
    offerDescription: brand.exclusiveOffer ?? brand.staticOffers[0],
  };
});

on('fetchOfferDetails', 'GET', ({ tail, headers }) => {
  const found = shopNamed(tail.split('/')[0]);
  if (!found) return reply(404);
  const { brand, shop } = found;
  const offers = offersOf(brand, shop, headers.get('host'));
  // The first element must be the merchant's exclusive offer. If the merchant has no exclusive offer, the first element
  // only contains the store's id.
  return { offerDTOs: brand.exclusiveOffer ? offers : [{ storeUuid: shop.id }, ...offers] };
});

/** Returns the merchant's gift cards that customers can buy in the app. */
function giftsOf(brand: Brand, host: string | null) {
  // Cards belong to a brand only if the names are exactly equal. Without cards the result is
  // false, and spreading false into the store record adds no `storeGifts` field.
  const storeGifts = giftCards.filter(({ name }) => name === brand.name);
  return storeGifts.length > 0 && { storeGifts: storeGifts.map((card) => listedGiftCard(card, host)) };
}

/** Returns the response for a list of stores, with all details of each store. */
const listed = (
  found: readonly { brand: Brand; shop: Shop }[],
  { person, headers }: ListCall,
  from?: LatLng,
) => ({
  storesAvailable: found.length > 0,
  physicalStores: found.map(({ brand, shop }) => ({
    ...shopRecord(brand, shop, person, headers.get('host'), from),
    offers: offersOf(brand, shop, headers.get('host')),
    ...giftsOf(brand, headers.get('host')),
  })),
});
/**
 * Only the parts of a call that `listed` reads, so handlers can pass their whole call.
 */
type ListCall = Pick<Call, 'headers'> & { person: Person };

// Selects stores like `fetchNearbyPins`, but returns full records with offers, gift cards and the
// distance.
on('emiStoreLocator', 'GET', (call) => {
  const place = placeOf(call.query);
  if (!place) return reply(400);
  const far = distanceFrom(place);
  const [category, radius] = [call.query.get('categoryCode'), Number(call.query.get('radiusInMeters'))];
  const found = allShops()
    .filter(({ brand, shop }) => far(shop) < radius && (!category || brand.categoryCode === category))
    .sort((a, b) => far(a.shop) - far(b.shop));
  return listed(found, call, place);
});

// Keeps the order in which the stores were liked. No position is passed, so `distance` is
// undefined.
on('fetchLikedStore', 'GET', (call) =>
  listed(
    atShops(call.person).liked.flatMap((id) => shopNamed(id) ?? []),
    call,
  ),
);

on('getActivatedOfferStores', 'GET', (call) => {
  const { active } = atShops(call.person);
  // Gives a list of one store or none. `atShops` has already ended an offer whose time is over, so
  // such a store no longer appears.
  const answer = listed(active ? [shopNamed(active.shopId) ?? []].flat() : [], call);
  return {
    ...answer,
    physicalStores: answer.physicalStores.map((store) => ({
      ...store,
      exclusiveOfferExpiry: active?.expiry,
    })),
  };
});

// The place endpoints name the longitude `lng`, unlike the store endpoints, which use `lon`.
on('getCurrentAddress', 'GET', ({ query }) => {
  const place = placeOf(query, 'lng');
  if (!place) return reply(400);
  const { name, city, state } = areaNear(place);
  return { result: { locality: name, city, state, addressComponent: `${name}, ${city}, ${state}` } };
});

on('getSuggestedPlaces', 'GET', ({ query }) => {
  const wanted = query.get('input')?.trim().toLowerCase() ?? '';
  const from = placeOf(query, 'lng');
  // An empty input must be caught by `wanted &&`, because every text includes "" and all areas
  // would match.
  const found = areas.filter(({ name, city }) => wanted && `${name} ${city}`.toLowerCase().includes(wanted));
  return {
    results: found.map((area) => ({
      placeId: area.id,
      heading: area.name,
      subHeading: `${area.city}, ${area.state}`,
      ...(from && { distance: Math.round(distanceBetween(from, area)) }),
    })),
  };
});

// Expects a `placeId` from `getSuggestedPlaces`, which is the id of an area.
on('getLatLng', 'GET', ({ query }) => {
  const found = areas.find(({ id }) => id === query.get('place_id'));
  return found ? { lat: found.latitude, lng: found.longitude } : reply(404);
});
