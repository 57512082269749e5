import { daysFromNow } from './dates';

export interface Prize {
  prizeType: 'REWARDS' | 'COUPON' | 'PHYSICAL_GOODS';
  stampName: string;
  /** Number of points that the customer wins. Undefined if the prize isn't points. */
  rewards?: number;
  stampDesc?: string;
  couponCode?: string;
  couponLink?: string;
  couponExpiry?: string;
  terms?: string[];
  /** Name of the image, such as "stamps/star-gold". */
  picture: string;
  /** Numbers of the three pictures on which the slot machine stops, such as "111". */
  jackpotSequence?: string;
}

export interface Win {
  token: string;
  status: string;
  wonOn: string;
  prize: Prize;
}

/** Campaign in which customers win or buy stamps, chests or spins. Each of them contains a prize. */
export interface PrizeCampaign {
  uid: string;
  name: string;
  kind: 'STAMPS' | 'CHESTS' | 'JACKPOT';
  /** Start of the campaign, such as "2025-03-05T00:00:00Z". */
  startAt: string;
  endAt: string;
  poster: string;
  /** Optional fields of the campaign, in the backend's format. */
  details: { description?: string; creditType?: 'FIXED_DATE' | 'REAL_TIME' };
  creditOn: string;
  appData: { perWinCost?: number; maximumWins?: number; entryCost?: number; [name: string]: unknown };
  totalPurchaseAmount: number;
  /** Stamps, chests or spins that the customer already has, latest last. */
  wins: Win[];
  /** Prizes in the next stamps, chests or spins that the customer buys, in this order. */
  prizes: Prize[];
}

export const points = (rewards: number, details: Partial<Prize> = {}): Prize => ({
  prizeType: 'REWARDS',
  stampName: `${rewards} points`,
  rewards,
  picture: 'stamps/star-gold',
  jackpotSequence: '111',
  ...details,
});

export const coupon = (details: Partial<Prize> = {}): Prize => ({
  prizeType: 'COUPON',
  stampName: '₹ 250 off at Sahyadri Books',
  stampDesc: 'Enter the code at the checkout, on orders from ₹ 1,000.',
  couponCode: 'BOOKS250',
  couponLink: 'https://books.example.com/quorvel',
  couponExpiry: daysFromNow(60),
  terms: ['Once for each customer.', 'Can’t be used with other codes.', 'No change is given.'],
  picture: 'stamps/receipt-blue',
  jackpotSequence: '444',
  ...details,
});

export const goods = (details: Partial<Prize> = {}): Prize => ({
  prizeType: 'PHYSICAL_GOODS',
  stampName: 'Travel mug',
  stampDesc: 'We’ll send it to your card’s address within two weeks.',
  terms: ['One mug for each win.', 'It can’t be exchanged for cash.'],
  picture: 'stamps/redeem-green',
  jackpotSequence: '555',
  ...details,
});

/**
 * Returns sample stamps, chests or spins of a customer. The first one is `daysAgo` days old, and each of the others is
 * one day newer.
 */
export const winsOf = (uid: string, wins: readonly (readonly [string, Prize])[], daysAgo = 5): Win[] =>
  wins.map(([status, prize], index) => ({
    token: `${uid}-${index + 1}`,
    status,
    wonOn: `${daysFromNow(-Math.max(0, daysAgo - index))}T10:00:00Z`,
    prize,
  }));

export const prizeCampaign = (details: Partial<PrizeCampaign> = {}): PrizeCampaign => ({
  uid: 'ST1',
  name: 'Flower Stamps',
  kind: 'STAMPS',
  startAt: `${daysFromNow(-5)}T00:00:00Z`,
  endAt: `${daysFromNow(25)}T18:30:00Z`,
  poster: 'flowers',
  details: {},
  creditOn: daysFromNow(30),
  appData: {},
  totalPurchaseAmount: 0,
  wins: [],
  prizes: [],
  ...details,
});

/** Returns the campaign "Spin and win". Each customer has two spins and can buy more spins with points. */
export const spinAndWin = (): PrizeCampaign =>
  prizeCampaign({
    uid: 'J1',
    name: 'Spin and win',
    kind: 'JACKPOT',
    poster: 'wheel',
    appData: {
      campaignEntryModes: ['POINT'],
      perWinCost: 500,
      maximumWins: 6,
      terms: [
        'A spin costs 500 points. If you don’t have enough points, it uses a free spin.',
        'Prizes are final.',
      ],
      offerDetails: [
        { title: 'Points', description: 'Up to 1,000 at once', imageUrl: 'stamps/star-gold' },
        { title: 'Coupons', description: 'From books to travel', imageUrl: 'stamps/receipt-blue' },
      ],
    },
    wins: winsOf('J1', [
      ['HIDDEN', points(100)],
      ['HIDDEN', coupon()],
    ]),
    prizes: [
      points(1000, { jackpotSequence: '000' }),
      goods(),
      coupon({ stampName: 'Free breakfast at Skyway Lounges', couponCode: 'SKY1' }),
      points(50),
    ],
  });

const festivalStamp = (rewards: number, glyph: string): Prize =>
  points(rewards, { stampName: 'Christmas stamp', picture: `stamps/${glyph}` });

/** Returns the campaign "Christmas Bonanza". `from` is its start and `to` is its end, both in days from today. */
export const bonanza = (from = -5, to = 25, hasStamps = false): PrizeCampaign =>
  prizeCampaign({
    uid: 'CHRISTMAS_BONANZA',
    name: 'Christmas Bonanza',
    poster: 'lights',
    startAt: `${daysFromNow(from)}T00:00:00Z`,
    endAt: `${daysFromNow(to)}T18:30:00Z`,
    creditOn: daysFromNow(to + 5),
    details: { creditType: 'FIXED_DATE' },
    wins: hasStamps
      ? winsOf('CHRISTMAS_BONANZA', [
          ['PENDING', festivalStamp(75, 'redeem-green')],
          ['PENDING', festivalStamp(12500, 'star-gold')],
          ['PENDING', festivalStamp(500, 'favorite-red')],
        ])
      : [],
  });
