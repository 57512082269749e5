// Merchants that sell subscriptions in the app.

interface Merchant {
  itemNo: string;
  name: string;
  /** Name of the image, such as "icons/play-arrow-blue". */
  icon: string;
  category: string;
}

/**
 * Categories of the merchants whose subscriptions customers can buy. The backend returns them in the same format as the
 * categories of bills.
 */
export const merchantKinds = [
  { code: 'MUSIC', name: 'Music', description: 'Music', category: 'SUBSCRIPTION' },
  { code: 'FITNESS', name: 'Fitness', description: 'Fitness', category: 'SUBSCRIPTION' },
  { code: 'READING', name: 'Reading', description: 'Books and papers', category: 'SUBSCRIPTION' },
  { code: 'CRAFTS', name: 'Crafts', description: 'Crafts', category: 'SUBSCRIPTION' },
];

const others = ['Song', 'Gym', 'Paper'];
const icons = ['play-arrow-blue', 'thumb-up-green', 'receipt-amber'];

/** No merchant has the category "CRAFTS", to test an empty list. */
export const merchants: readonly Merchant[] = [
  { itemNo: 'mb', name: 'Music Box', icon: 'icons/play-arrow-blue', category: 'MUSIC' },
  {
    itemNo: 'wr',
    name: 'The Weekend Reader of Maharashtra and the Western Ghats',
    icon: 'icons/receipt-amber',
    category: 'READING',
  },
  ...Array.from({ length: 500 }, (_, index) => ({
    itemNo: `m-${index + 1}`,
    name: `${others[index % 3]} Club ${index + 1}`,
    icon: `icons/${icons[index % 3]}`,
    category: merchantKinds[index % 3].code,
  })),
];

const benefits = [
  'Songs without ads',
  'As many skips as you like',
  'Play without a network',
  'Sound as in the studio',
  'Six people at once',
  'Lyrics in eleven languages',
];

const plan = (itemNo: string, name: string, price: number | string, details: object = {}) => ({
  planId: `${itemNo}-${name.toLowerCase()}`,
  name,
  price,
  priceText: `₹ ${Number(price).toLocaleString('en-IN')}`,
  planBenefits: benefits.slice(0, 3),
  showViewAll: true,
  benefits,
  payWithRewardsEnabled: true,
  description: 'https://www.quorvel.example/subscription-terms',
  ...details,
});

export const plansOfMerchant = ({ itemNo }: Merchant) => [
  plan(itemNo, 'Monthly', 199, { payWithRewardsEnabled: false, showViewAll: false }),
  plan(itemNo, 'Yearly', 2000),
  // The price is a string here, because the backend returns both numbers and strings.
  plan(itemNo, 'Family', '3500.50', { priceText: '₹ 3,500.50' }),
];
