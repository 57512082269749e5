/*
 * Keeps the store's items as constant lists and turns one record at a time into the object for a
 * list or a details page. Records hold only the name of an image. The functions at the end replace
 * that name with an address, which `pictureAddress` builds from the `host` argument, so the lists
 * don't depend on any host. Goods are derived once, when the module loads, from a compact table of
 * tuples. The functions copy the records and don't change them.
 */
import { pictureAddress } from '../pictures';

// Products that the app's store sells: gift cards, protection plans and goods.

export interface GiftCard {
  itemNo: string;
  name: string;
  /** Name of the image, such as "things/books". */
  icon: string;
  /**
   * Stays inside the sandbox: `listedGiftCard` removes it from its result. Cards that don't set
   * it, such as Nilgiri Cycles, get "shopping".
   */
  category: string;
  tags: string[];
  tagLine: string;
  minPrice: number;
  /**
   * Also returned as `availableLimit`, so raising it changes both values in the response.
   */
  maxPrice: number;
  /**
   * Empty unless a card sets its own amounts. Nilgiri Cycles has 500 and 1000, and still keeps the
   * default `minPrice` of 100 and `maxPrice` of 10000.
   */
  denominationPriceList: number[];
  /**
   * Disabled cards stay in `giftCards`, and the flag is passed on in the response. Nothing here
   * filters them out.
   */
  isDisable: boolean;
}

/**
 * The details are spread last, so they replace the defaults. The type demands the three fields
 * that have no sensible default.
 */
const giftCard = (details: Partial<GiftCard> & Pick<GiftCard, 'itemNo' | 'name' | 'icon'>): GiftCard => ({
  category: 'shopping',
  tags: [],
  tagLine: '',
  minPrice: 100,
  maxPrice: 10000,
  denominationPriceList: [],
  isDisable: false,
  ...details,
});

/**
 * The item numbers of the three lists don't overlap: gift cards have 101 to 110, goods 201 to 223
 * and plans 301 and 302. Keep new numbers out of the other ranges.
 */
export const giftCards: readonly GiftCard[] = [
  giftCard({
    itemNo: '101',
    name: 'Sahyadri Books',
    icon: 'things/books',
    tags: ['Best Seller'],
    tagLine: 'For every reader',
    category: 'books',
  }),
  giftCard({ itemNo: '102', name: 'Raga Music', icon: 'things/guitar', tags: ['Hot Deal'], category: 'fun' }),
  giftCard({
    itemNo: '103',
    name: 'Malabar Furniture House and Garden',
    icon: 'things/couch-and-lamp',
    tagLine: 'For every room',
    minPrice: 1000,
    maxPrice: 50000,
    category: 'home',
  }),
  giftCard({
    itemNo: '104',
    name: 'Nilgiri Cycles',
    icon: 'things/bicycle',
    denominationPriceList: [500, 1000],
  }),
  giftCard({
    itemNo: '105',
    name: 'Annapurna Stores',
    icon: 'things/basket',
    category: 'home',
    isDisable: true,
  }),
  giftCard({ itemNo: '106', name: 'Matinee Tickets', icon: 'things/popcorn', category: 'fun' }),
  // The store's page lists these gift cards as top brands.
  giftCard({ itemNo: '107', name: 'Amazon', icon: 'things/package' }),
  giftCard({ itemNo: '108', name: 'Flipkart', icon: 'things/shopping-bags' }),
  giftCard({ itemNo: '109', name: 'Swiggy', icon: 'things/curry-rice' }),
  giftCard({ itemNo: '110', name: 'Zomato', icon: 'things/pizza' }),
];

/** Protection plans for home appliances. */
export const plans = [
  { itemNo: '301', name: 'Home Shield', icon: 'things/house', label: '1 year, all appliances', price: 1499 },
  { itemNo: '302', name: 'Kitchen Care', icon: 'things/cooking', label: '1 year, 3 appliances', price: 799 },
] as const;

/** Lowest price that customers can pay in EMIs, in rupees. */
export const MIN_EMI_AMOUNT = 1500;

/**
 * The position in this table determines the item number: the teapot is 201 and the football 223.
 * Add new products at the end, because an insertion renumbers everything after it. Without an old
 * price, `goods` uses the current price for both, so the notebook gets 400 and 400. The price also
 * decides about EMIs: 1499 for the sunglasses is below the minimum of 1500, 1899 for the radio is
 * above it.
 */
const products: readonly [name: string, drawing: string, price: number, oldPrice?: number][] = [
  ['Teapot, 1.5 l', 'teapot', 1999, 2499],
  ['Running shoes', 'running-shoe', 6499, 7999],
  ['Notebook', 'notebook', 400],
  ['Headphones', 'headphone', 3499, 4999],
  ['Wrist watch', 'watch', 4299, 5499],
  ['School backpack', 'backpack', 1299, 1799],
  ['Instant camera', 'camera', 7999, 8999],
  ['Cricket bat and ball', 'cricket-game', 2199, 2599],
  ['Frying pan, 24 cm', 'cooking', 899, 1199],
  ['Cabin suitcase', 'luggage', 3999, 5999],
  ['Alarm clock', 'alarm-clock', 649],
  ['Electric guitar', 'guitar', 12499, 14999],
  ['Sunglasses', 'sunglasses', 1499, 1999],
  ['Toolbox, 42 pieces', 'toolbox', 2799, 3299],
  ['Badminton racket', 'badminton', 1149, 1499],
  ['Kitchen radio', 'radio', 1899, 2299],
  ['Hiking boots', 'hiking-boot', 5499, 6999],
  ['Teddy bear', 'teddy-bear', 799, 999],
  ['Game controller', 'video-game', 4499, 5299],
  ['Umbrella', 'umbrella', 549, 699],
  ['Telescope', 'telescope', 8999, 10999],
  ['Wooden chair', 'chair', 2999, 3799],
  ['Football', 'soccer-ball', 999, 1299],
];

/**
 * Goods that the app's store sells. There are enough goods to fill two pages of ten products and a part of a third
 * page.
 */
export const goods = products.map(([name, drawing, sellingPrice, costPrice = sellingPrice], index) => ({
  itemNo: String(201 + index),
  name,
  icon: `things/${drawing}`,
  costPrice,
  sellingPrice,
  emiEnabled: sellingPrice >= MIN_EMI_AMOUNT,
  payWithRewardsEnabled: true,
}));

/**
 * `category` is bound to `_` only to keep it out of `card`, and with it out of the result.
 */
export const listedGiftCard = ({ icon, category: _, ...card }: GiftCard, host: string | null) => ({
  ...card,
  iconUrl: pictureAddress(host, icon),
  availableLimit: card.maxPrice,
});

/** Returns a gift card with the texts for its details page. */
export const describedGiftCard = (card: GiftCard, host: string | null) => ({
  ...listedGiftCard(card, host),
  shortDescription: `A gift card of ${card.name}, in their shops and on https://shop.example.`,
  howToRedeem: 'Open the store<br/>Choose something<br/>Enter the code when you pay',
  description: 'Valid for a year<br/>Can’t be exchanged for cash',
});

/**
 * The pictures and texts are the same for each plan. Only the fields of `plan` and the icon
 * differ.
 */
export const describedPlan = ({ icon, ...plan }: (typeof plans)[number], host: string | null) => ({
  ...plan,
  iconUrl: pictureAddress(host, icon),
  images: ['appliances', 'visits'].map((name) => pictureAddress(host, `banners/${name}`)),
  shortDescription: 'We come within two days and repair what is broken, or replace it.',
  howToRedeem: 'Tell the partner what has broken<br/>Choose a day<br/>Show your membership at the door',
  description: 'Valid for a year from the day of the purchase<br/>Two visits a month',
});

/**
 * The SKU is derived from the item number, for example "K-201" for the teapot, so it changes if
 * the table of products is reordered.
 */
export const listedGood = ({ icon, ...rest }: (typeof goods)[number], host: string | null) => ({
  ...rest,
  sku: `K-${rest.itemNo}`,
  deliveryLeadTime: '5',
  iconUrl: pictureAddress(host, icon),
});
