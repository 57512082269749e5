/*
 * Builds the prize campaigns that test customers see, and four card holders who each show a
 * different set of them. The helpers from `records/prizeCampaign` fill in what a campaign leaves
 * out, so an entry names just what makes it differ. The numbers given to `bonanza` are days from
 * today: `bonanza(3, 15)` starts in three days, and `bonanza(-15, -2)` ended two days ago.
 * `ashasCampaigns` is a function, so each call builds new objects, and Vidya gets her own copies
 * next to the long list from `collected`. In each person, `cardHolder(…)` comes first so that the
 * fields after it win.
 */
import { cardHolder } from './records/cardHolder';
import { person } from './records/person';
import {
  bonanza,
  coupon,
  goods,
  type PrizeCampaign,
  points,
  prizeCampaign,
  spinAndWin,
  winsOf,
} from './records/prizeCampaign';
import { rewards } from './records/rewards';
import { under } from './under';

/**
 * Returns the campaigns of the test customer Asha: stamps in every state, chests, the slot machine and the festival.
 */
export const ashasCampaigns = (): PrizeCampaign[] => [
  bonanza(-5, 25, true),
  prizeCampaign({
    details: { creditType: 'FIXED_DATE' },
    appData: {
      descriptionList: [
        { description: 'You earn a stamp on every purchase of ₹ 500 or more.' },
        { description: 'Open it here to see what it holds.' },
      ],
      offerDetails: [{ description: 'Online and in stores.' }, { description: 'Not for rent and fuel.' }],
      totalTransactionAmount: 5000,
      cumulativeType: 'AMOUNT',
      newUserCouponCode: 'HELLO100',
      couponCode: 'FLOWER50',
      terms: [
        'Up to ten stamps for each card.',
        'If a purchase is refunded, you lose its stamp.',
        'Points don’t expire.',
      ],
      actionButton: { text: 'See the offers', redirectType: 'OFFER', redirectValue: 'o-1' },
    },
    totalPurchaseAmount: 1800,
    wins: winsOf('ST1', [
      ['CREDITED', points(150.5, { stampDesc: 'For your first purchase' })],
      ['HIDDEN', points(500, { picture: 'stamps/star-blue' })],
      ['UNDECLARED', coupon()],
      ['HIDDEN', goods()],
      ['PENDING', points(250, { picture: 'stamps/redeem-green' })],
      ['READY_FOR_CUMULATIVE_CREDIT', points(75, { picture: 'stamps/favorite-red' })],
      ['REVERSED', points(100)],
      ['EXPIRED', points(60)],
    ]),
  }),
  prizeCampaign({
    uid: 'ST2',
    name: 'Five coffees',
    poster: 'coffee',
    details: { creditType: 'REAL_TIME', description: 'Pay for five coffees with your card this month.' },
    appData: {
      totalTransactionAmount: 5,
      cumulativeType: 'COUNT',
      redemptionUrl: 'https://coffee.example.com/menu',
    },
    totalPurchaseAmount: 2,
    wins: winsOf('ST2', [
      ['CREDITED', points(40)],
      ['HIDDEN', points(60)],
    ]),
  }),
  prizeCampaign({
    uid: 'ST3',
    name: 'Weekend stamps',
    poster: 'weekend',
    details: { creditType: 'REAL_TIME', description: 'You earn stamps when you buy on weekends.' },
    appData: {
      entryCost: 100,
      totalTransactionAmount: 300000,
      initialStampText: 'You’ll get your first stamp with your next weekend purchase.',
    },
  }),
  prizeCampaign({
    uid: 'CH1',
    name: 'Treasure hunt',
    kind: 'CHESTS',
    poster: 'chest',
    appData: {
      campaignEntryModes: ['POINT'],
      perWinCost: 500,
      maximumWins: 4,
      terms: ['A chest costs 500 points.', 'Each customer can open four.'],
    },
    wins: winsOf('CH1', [['HIDDEN', points(250)]]),
    prizes: [coupon(), points(1000), goods()],
  }),
  prizeCampaign({
    uid: 'CH2',
    name: 'Morning chests',
    kind: 'CHESTS',
    poster: 'morning',
    appData: { perWinCost: 0, maximumWins: 2 },
    prizes: [
      points(40),
      coupon({ stampName: 'A free croissant at Blue Lantern Cafe', couponCode: 'MORNING' }),
    ],
  }),
  spinAndWin(),
];

/**
 * Returns a finished campaign with 600 credited wins, half of them points and half coupons. An
 * even index gives points that grow with it, from 10 at index 0 to 608 at index 598. An odd index
 * gives a coupon with its own code, from YEAR1 to YEAR599. `as const` keeps each pair a tuple with
 * the literal state 'CREDITED'; without it, TypeScript would widen the pair to an array. The
 * number 600 appears twice, as the length of the list and as the last argument of `winsOf`, so
 * change both together. The ID ST9 differs from those in `ashasCampaigns`, which Vidya has too.
 */
const collected = (): PrizeCampaign =>
  prizeCampaign({
    uid: 'ST9',
    name: 'Stamps of a whole year',
    details: { creditType: 'REAL_TIME' },
    wins: winsOf(
      'ST9',
      Array.from({ length: 600 }, (_, index) =>
        index % 2
          ? (['CREDITED', coupon({ couponCode: `YEAR${index}` })] as const)
          : (['CREDITED', points(10 + index)] as const),
      ),
      600,
    ),
  });

/** Test customers with a card: one for each stage of the festival campaign, and one who collects stamps. */
export const campaignPeople = under('Campaigns and 5X', () => [
  person({
    ...cardHolder(540),
    name: 'aparna',
    about: 'card holder whose festival campaign starts in three days',
    firstName: 'Aparna',
    lastName: 'Bhattacharya',
    email: 'aparna.bhattacharya@example.com',
    pan: 'ABCPB5400A',
    rewards: rewards({ campaigns: [bonanza(3, 15)] }),
  }),
  person({
    ...cardHolder(541),
    name: 'mohini',
    about: 'card holder who will soon get the points from a past festival campaign',
    firstName: 'Mohini',
    lastName: 'Saxena',
    email: 'mohini.saxena@example.com',
    pan: 'ABCPS5410B',
    rewards: rewards({ campaigns: [bonanza(-15, -2, true)] }),
  }),
  person({
    ...cardHolder(542),
    name: 'ulhas',
    about: 'card holder who won nothing in a past festival campaign',
    firstName: 'Ulhas',
    lastName: 'Kapoor',
    email: 'ulhas.kapoor@example.com',
    pan: 'ABCPK5420C',
    rewards: rewards({ campaigns: [bonanza(-15, -2)] }),
  }),
  person({
    ...cardHolder(543),
    name: 'vidya',
    about: 'card holder who has won 600 stamps and coupons',
    firstName: 'Vidya',
    lastName: 'Subramaniam',
    email: 'vidya.subramaniam@example.com',
    pan: 'ABCPS5430D',
    rewards: rewards({ campaigns: [collected(), ...ashasCampaigns()] }),
  }),
]);
