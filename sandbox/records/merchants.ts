// Merchants that sell subscriptions in the app.

interface Merchant {
  itemNo: string;
  name: string;
  /** Name of the image, such as "things/musical-notes". */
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

const towns = ['Pune', 'Nashik', 'Mysuru', 'Kochi', 'Jaipur', 'Indore', 'Bhopal', 'Ranchi'];
const clubs = [
  { name: 'Song Club', icon: 'things/microphone', category: 'MUSIC' },
  { name: 'Gym Club', icon: 'things/person-lifting-weights', category: 'FITNESS' },
  { name: 'Book Club', icon: 'things/open-book', category: 'READING' },
];

/** No merchant has the category "CRAFTS", to test an empty list. */
export const merchants: readonly Merchant[] = [
  { itemNo: 'mb', name: 'Music Box', icon: 'things/musical-notes', category: 'MUSIC' },
  {
    itemNo: 'wr',
    name: 'The Weekend Reader of Maharashtra and the Western Ghats',
    icon: 'things/newspaper',
    category: 'READING',
  },
  ...towns
    .flatMap((town) => clubs.map((club) => ({ ...club, name: `${town} ${club.name}` })))
    .map((merchant, index) => ({ itemNo: `m-${index + 1}`, ...merchant })),
];

/** Benefits of a subscription, by the merchant's category. */
const benefitsOf: Readonly<Record<string, readonly string[]>> = {
  MUSIC: [
    'Songs without ads',
    'As many skips as you like',
    'Play without a network',
    'Sound as in the studio',
    'Six people at once',
    'Lyrics in eleven languages',
  ],
  FITNESS: [
    'Open every day from 5 AM',
    'A trainer for your first month',
    'Yoga on Sunday mornings',
    'Lockers and showers',
    'Bring a friend once a week',
    'Pause for up to two months',
  ],
  READING: [
    'Something new to read every week',
    'On paper and on your phone',
    'All older issues and books',
    'Meet the authors',
    'Crosswords and short stories',
    'Pause while you travel',
  ],
};

const plan = (
  { itemNo, category }: Merchant,
  name: string,
  price: number | string,
  details: object = {},
) => ({
  planId: `${itemNo}-${name.toLowerCase()}`,
  name,
  price,
  priceText: `₹ ${Number(price).toLocaleString('en-IN')}`,
  planBenefits: benefitsOf[category].slice(0, 3),
  showViewAll: true,
  benefits: benefitsOf[category],
  payWithRewardsEnabled: true,
  description: 'https://www.quorvel.example/subscription-terms',
  ...details,
});

/** Price of each merchant's yearly plan, in rupees. */
export const YEARLY_PRICE = 2000;

export const plansOfMerchant = (merchant: Merchant) => [
  plan(merchant, 'Monthly', 199, { payWithRewardsEnabled: false, showViewAll: false }),
  plan(merchant, 'Yearly', YEARLY_PRICE),
  // The price is a string here, because the backend returns both numbers and strings.
  plan(merchant, 'Family', '3500.50', { priceText: '₹ 3,500.50' }),
];
