/*
 * Builds sample merchants and stores around a few Indian neighbourhoods, and finds stores and
 * neighbourhoods in them. Store positions are given as metre offsets from an entry in `areas`,
 * converted to coordinates, and nested in `brands`. All of this runs once when the module loads,
 * so `areas` and the helpers must be declared before `brands`, and `brands` before the `all`
 * index. Lookups then read that index and return shared objects, so a change to one result is
 * visible to later callers.
 */
import type { LatLng } from '../../platform/position';

/** Merchant with its stores, and its offers for customers who pay there by card. */
export interface Brand {
  name: string;
  categoryCode: string;
  /** Offer that customers can only activate while they are in one of the merchant's stores. */
  exclusiveOffer?: string;
  /** Offers that customers don't have to activate. */
  staticOffers: readonly string[];
  shops: readonly Shop[];
}

export interface Shop {
  /**
   * Must be unique across all merchants, because it is the key in `all`. With a duplicate, the
   * later store would replace the earlier one.
   */
  id: string;
  name?: string;
  address: string;
  contact?: string;
  /**
   * Missing for a store without known coordinates, such as "pharmacy-1". Check it before you
   * calculate a distance.
   */
  place?: LatLng;
}

/** Neighbourhood that customers can search for by name. */
interface Area extends LatLng {
  id: string;
  name: string;
  city: string;
  state: string;
}

const area = (
  id: string,
  name: string,
  city: string,
  state: string,
  latitude: number,
  longitude: number,
) => ({
  id,
  name,
  city,
  state,
  latitude,
  longitude,
});

/**
 * The order matters: the first entry is the fallback in `areaNamed`, and `areaNear` prefers
 * earlier entries when distances are equal.
 */
export const areas: readonly Area[] = [
  // Default location of the simulated phones.
  area('pune', 'Shivajinagar', 'Pune', 'Maharashtra', 18.5204, 73.8567),
  area('viman', 'Phoenix Mall, Viman Nagar', 'Pune', 'Maharashtra', 18.5626, 73.9167),
  area('blr', 'MG Road', 'Bengaluru', 'Karnataka', 12.9752, 77.6069),
  area('indira', 'Indiranagar', 'Bengaluru', 'Karnataka', 12.9784, 77.6408),
  area('mumbai', 'Lower Parel', 'Mumbai', 'Maharashtra', 18.9977, 72.8301),
  area('bandra', 'Bandra West', 'Mumbai', 'Maharashtra', 19.0596, 72.8295),
  area('leh', 'Main Bazaar', 'Leh', 'Ladakh', 34.1526, 77.5771),
];

/**
 * An unknown id doesn't fail but gives the first area. A typing error in a store's `near`
 * therefore moves the store to Pune.
 */
const areaNamed = (id: string): Area => areas.find((each) => each.id === id) ?? areas[0];

/**
 * Length of one degree of latitude. A degree of longitude has this length only at the equator, so
 * east-west distances also need `shrink`.
 */
const METRES_PER_DEGREE = 111_320;
/**
 * Returns the length of a degree of longitude relative to a degree of latitude. In Pune, at
 * 18.52°, this is about 0.948, so a degree of longitude is about 105.6 km. The result approaches 0
 * at the poles, where `beside` would divide by almost nothing.
 */
const shrink = ({ latitude }: LatLng) => Math.cos((latitude * Math.PI) / 180);

/** Returns the location that is `north` metres north and `east` metres east of `from`. */
const beside = (from: LatLng, north: number, east: number): LatLng => ({
  latitude: from.latitude + north / METRES_PER_DEGREE,
  longitude: from.longitude + east / (METRES_PER_DEGREE * shrink(from)),
});

/**
 * Returns the distance between two locations in metres. The formula ignores the curve of the earth, so it is only
 * accurate within a city.
 */
export const distanceBetween = (a: LatLng, b: LatLng): number =>
  METRES_PER_DEGREE * Math.hypot(a.latitude - b.latitude, (a.longitude - b.longitude) * shrink(a));

/**
 * Negative offsets mean south and west. For example, [-900, 1900] from Pune is 900 m south and
 * 1,900 m east, which gives about 18.5123, 73.8747.
 */
const shop = (
  id: string,
  name: string,
  address: string,
  near: string,
  [north, east]: readonly [number, number],
): Shop => ({
  id,
  name,
  address,
  contact: '02025530000',
  place: beside(areaNamed(near), north, east),
});

/**
 * Returns `count` stores of a chain, which are evenly spread around a place. `spread` is the largest distance from this
 * place, in metres.
 */
const chain = (id: string, name: string, near: string, count: number, spread: number): Shop[] =>
  Array.from({ length: count }, (_, index) => {
    // The square root keeps the density even, because the area of a circle grows with the square
    // of its radius. For 30 stores and a spread of 6,000 m, the first store is about 1,095 m away
    // and the last exactly 6,000 m. Without the root, stores would crowd around the centre.
    const distance = spread * Math.sqrt((index + 1) / count);
    // In radians, so each store is turned by about 137.5° from the one before. This is close to
    // the golden angle, which keeps the stores from lining up in rows.
    const angle = index * 2.4;
    // Numbers in ids and names start at 1. The cosine is the north offset, so the first store,
    // with angle 0, is due north of the place.
    return shop(
      `${id}-${index + 1}`,
      `${name} ${index + 1}`,
      `Lane ${index + 1}, ${areaNamed(near).name}`,
      near,
      [distance * Math.cos(angle), distance * Math.sin(angle)],
    );
  });

/**
 * Used in turn by `crowd`. The list is as long as the list of name prefixes there, so each prefix
 * keeps one category: "Harbour" always gets "GROCERIES". It isn't a full list of codes, because
 * `brands` also has "JEWELLERY" and "TRAVEL".
 */
const categories = ['FOOD_AND_DINING', 'SHOPPING', 'ELECTRONICS', 'GROCERIES', 'HEALTH_AND_WELLNESS'];

/** Returns 500 merchants in one city, to test a crowded map. */
const crowd = (): Brand[] =>
  Array.from({ length: 500 }, (_, index) => ({
    name: `${['Gateway', 'Marine', 'Colaba', 'Harbour', 'Dadar'][index % 5]} Traders ${index + 1}`,
    categoryCode: categories[index % categories.length],
    staticOffers: ['5% off on everything'],
    shops: chain(`mum-${index + 1}`, `Branch ${index + 1}`, 'mumbai', 2, 300 + index * 16),
  }));

/**
 * The order here is also the order of `allShops`. The stores in Mumbai all come from `crowd`, and
 * no store is placed near Leh, which leaves an area without stores in its surroundings.
 */
export const brands: readonly Brand[] = [
  {
    name: 'Blue Lantern Cafe',
    categoryCode: 'FOOD_AND_DINING',
    exclusiveOffer: '250 points with your next bill above ₹ 500',
    staticOffers: ['A cookie with every coffee'],
    shops: [shop('cafe-1', 'Blue Lantern Cafe', '14 Fergusson College Road, Shivajinagar', 'pune', [40, 60])],
  },
  {
    name: 'Sahyadri Books',
    categoryCode: 'SHOPPING',
    exclusiveOffer: '15% back on everything that you read, up to ₹ 300',
    staticOffers: ['Three for two on paperbacks', '10% off above ₹ 1,000'],
    shops: [
      shop(
        'books-1',
        'Sahyadri Books, Deccan',
        '2 Jangali Maharaj Road, Deccan Gymkhana',
        'pune',
        [-420, -300],
      ),
      shop('books-2', 'Sahyadri Books, Camp', '71 East Street, Camp', 'pune', [-900, 1900]),
      shop('books-3', 'Sahyadri Books, Church Street', '8 Church Street', 'blr', [60, -240]),
    ],
  },
  {
    name: 'Lotus Sarees',
    categoryCode: 'SHOPPING',
    exclusiveOffer: '₹ 500 off on your first silk saree',
    staticOffers: ['15% off on silk sarees above ₹ 4,000'],
    shops: [shop('sarees-1', 'Lotus Sarees', '418 Laxmi Road, Sadashiv Peth', 'pune', [-950, -350])],
  },
  {
    name: 'Nilgiri Cycles',
    categoryCode: 'SHOPPING',
    staticOffers: ['₹ 1,000 off on every bicycle', 'Free first service'],
    shops: [shop('cycles-1', 'Nilgiri Cycles', '9 Ganeshkhind Road, Shivajinagar', 'pune', [1300, -500])],
  },
  {
    name: 'Kaveri Electronics',
    categoryCode: 'ELECTRONICS',
    exclusiveOffer: '16% off for you, today and in this store',
    staticOffers: [
      '16% off on televisions',
      'Pay in 6 parts without interest',
      'Free delivery',
      'Old for new',
    ],
    shops: [
      shop('kaveri-1', 'Kaveri Electronics, FC Road', '1207 Fergusson College Road', 'pune', [700, -150]),
      shop('kaveri-2', 'Kaveri Electronics, Brigade Road', '33 Brigade Road', 'blr', [-500, 100]),
    ],
  },
  {
    name: 'Annapurna Stores',
    categoryCode: 'GROCERIES',
    staticOffers: ['5% off on rice and flour'],
    shops: chain('anna', 'Annapurna Stores', 'pune', 30, 6000),
  },
  {
    name: 'Sri Padmanabhaswamy Silk, Gold & Diamond Jewellers and Sons',
    categoryCode: 'JEWELLERY',
    exclusiveOffer:
      'No making charges on gold above 20 grams, and a silver coin for everyone who comes along',
    staticOffers: ['Get the full price for your old gold'],
    shops: [
      shop(
        'gold-1',
        'Sri Padmanabhaswamy Silk, Gold & Diamond Jewellers and Sons, Lakshmi Road',
        '301/302 Lakshmi Road, opposite the old Vishrambaug Wada, next to the municipal school',
        'pune',
        [-1100, 200],
      ),
    ],
  },
  {
    name: 'Deccan Pharmacy',
    categoryCode: 'HEALTH_AND_WELLNESS',
    staticOffers: [],
    // This store has an empty address, to test incomplete data.
    shops: [
      { id: 'pharmacy-1', address: '' },
      shop('pharmacy-2', 'Deccan Pharmacy', 'Karve Road', 'pune', [-600, -900]),
    ],
  },
  {
    name: 'Bugle Rock Bikes',
    categoryCode: 'TRAVEL',
    exclusiveOffer: 'A free helmet with every bicycle',
    staticOffers: [],
    shops: [shop('bikes-1', 'Bugle Rock Bikes', '100 Feet Road', 'indira', [150, 120])],
  },
  ...crowd(),
];

/**
 * Returns the nearest area however far away it is, so a result doesn't mean that `place` is in
 * that city.
 */
export const areaNear = (place: LatLng): Area =>
  areas.reduce((best, each) => (distanceBetween(each, place) < distanceBetween(best, place) ? each : best));

/**
 * A store has no link to its merchant, so lookups return both together.
 */
interface Found {
  brand: Brand;
  shop: Shop;
}
/**
 * `flatMap` removes only the level of the merchants and leaves each pair of id and entry intact.
 * `as const` types these as pairs, which the Map constructor expects.
 */
const all = new Map<string, Found>(
  brands.flatMap((brand) => brand.shops.map((each) => [each.id, { brand, shop: each }] as const)),
);
/**
 * Accepts unchecked input, such as a request parameter. A missing id becomes the text "undefined",
 * which matches no store.
 */
export const shopNamed = (id: unknown): Found | undefined => all.get(String(id));
/**
 * The array is new on each call, so callers can sort or filter it without changing the index.
 */
export const allShops = (): Found[] => [...all.values()];
