import { pictureAddress } from '../pictures';

// Products that the app's store sells: gift cards, protection plans and goods.

export interface GiftCard {
  itemNo: string;
  name: string;
  glyph: string;
  category: string;
  tags: string[];
  tagLine: string;
  minPrice: number;
  maxPrice: number;
  denominationPriceList: number[];
  isDisable: boolean;
}

interface Good {
  itemNo: string;
  name: string;
  glyph: string;
  costPrice: number;
  sellingPrice: number;
  emiEnabled: boolean;
  payWithRewardsEnabled: boolean;
}

const giftCard = (details: Partial<GiftCard> & Pick<GiftCard, 'itemNo' | 'name'>): GiftCard => ({
  glyph: 'redeem-blue',
  category: 'fashion',
  tags: [],
  tagLine: '',
  minPrice: 100,
  maxPrice: 10000,
  denominationPriceList: [],
  isDisable: false,
  ...details,
});

export const giftCards: readonly GiftCard[] = [
  giftCard({
    itemNo: '101',
    name: 'Sahyadri Books',
    tags: ['Best Seller'],
    tagLine: 'For every reader',
    category: 'books',
  }),
  giftCard({ itemNo: '102', name: 'Raga Music', glyph: 'star-amber', tags: ['Hot Deal'], category: 'fun' }),
  giftCard({
    itemNo: '103',
    name: 'Malabar Furniture House and Garden',
    glyph: 'home-green',
    tagLine: 'For every room',
    minPrice: 1000,
    maxPrice: 50000,
    category: 'home',
  }),
  giftCard({
    itemNo: '104',
    name: 'Nilgiri Cycles',
    glyph: 'flash-on-blue',
    denominationPriceList: [500, 1000],
  }),
  giftCard({
    itemNo: '105',
    name: 'Annapurna Stores',
    glyph: 'store-green',
    category: 'home',
    isDisable: true,
  }),
  giftCard({ itemNo: '106', name: 'Matinee Tickets', glyph: 'confirmation-number-amber', category: 'fun' }),
  // The store's page lists these gift cards as top brands.
  ...['Amazon', 'Flipkart', 'Swiggy', 'Zomato'].map((name, index) =>
    giftCard({ itemNo: String(107 + index), name }),
  ),
];

/** Protection plans for home appliances. */
export const plans = [
  { itemNo: '301', name: 'Home Shield', glyph: 'home-green', label: '1 year, all appliances', price: 1499 },
  { itemNo: '302', name: 'Kitchen Care', glyph: 'settings-blue', label: '1 year, 3 appliances', price: 799 },
] as const;

const good = (details: Partial<Good> & Pick<Good, 'itemNo' | 'name'>): Good => ({
  glyph: 'flash-on-blue',
  costPrice: 2499,
  sellingPrice: 1999,
  emiEnabled: true,
  payWithRewardsEnabled: true,
  ...details,
});

const kettles = ['Kettle', 'Toaster', 'Desk lamp', 'Table fan', 'Blender', 'Iron', 'Rice cooker'];

/**
 * Goods that the app's store sells. There are enough goods to fill two pages of ten products and a part of a third
 * page.
 */
export const goods: readonly Good[] = [
  good({ itemNo: '201', name: 'Kettle, 1.5 l', glyph: 'store-blue' }),
  good({
    itemNo: '202',
    name: 'Running shoes',
    glyph: 'thumb-up-green',
    costPrice: 7999,
    sellingPrice: 6499,
  }),
  good({ itemNo: '203', name: 'Notebook', glyph: 'receipt-amber', costPrice: 400, sellingPrice: 400 }),
  ...Array.from({ length: 20 }, (_, index) =>
    good({
      itemNo: String(210 + index),
      name: `${kettles[index % kettles.length]} ${index + 1}`,
      costPrice: 1500 + index * 100,
      sellingPrice: 1200 + index * 100,
      emiEnabled: index % 2 === 0,
    }),
  ),
];

export const listedGiftCard = ({ glyph, category: _, ...card }: GiftCard, host: string | null) => ({
  ...card,
  iconUrl: pictureAddress(host, `icons/${glyph}`),
  availableLimit: card.maxPrice,
});

/** Returns a gift card with the texts for its details page. */
export const describedGiftCard = (card: GiftCard, host: string | null) => ({
  ...listedGiftCard(card, host),
  shortDescription: `A gift card of ${card.name}, in their shops and on https://shop.example.`,
  howToRedeem: 'Open the store<br/>Choose something<br/>Enter the code when you pay',
  description: 'Valid for a year<br/>Can’t be exchanged for cash',
});

export const describedPlan = ({ glyph, ...plan }: (typeof plans)[number], host: string | null) => ({
  ...plan,
  iconUrl: pictureAddress(host, `icons/${glyph}`),
  images: ['appliances', 'visits'].map((name) => pictureAddress(host, `banners/${name}`)),
  shortDescription: 'We come within two days and repair what is broken, or replace it.',
  howToRedeem: 'Tell the partner what has broken<br/>Choose a day<br/>Show your membership at the door',
  description: 'Valid for a year from the day of the purchase<br/>Two visits a month',
});

export const listedGood = ({ glyph, ...rest }: Good, host: string | null) => ({
  ...rest,
  sku: `K-${rest.itemNo}`,
  deliveryLeadTime: '5',
  iconUrl: pictureAddress(host, `icons/${glyph}`),
});
