import { arrayAt, numberAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';

export type HistoryTab = 'COUPONS' | 'STAMPS';

interface PrizeKind {
  /**
   * "points": the prize shows its number of points. "thing": the prize shows its picture and name. Null for unknown
   * types.
   */
  shows: 'points' | 'thing' | null;
  /** True if the prize looks like a ticket and opens as one. */
  isTicket: boolean;
  /** List on the game's page that contains won prizes of this type. Null if no list contains them. */
  gameList: 'coupons' | 'things' | null;
  /** Tab of the prize history that contains prizes of this type. Null if no tab contains them. */
  history: HistoryTab | null;
  /** Drawing beside the name of a customer who has won the prize. Null if there is no drawing. */
  drawing: 'trophy' | 'parcel' | null;
}

/** Prize types by the backend's names. */
const prizeKinds = {
  REWARDS: { shows: 'points', isTicket: false, gameList: null, history: 'STAMPS', drawing: 'trophy' },
  PHYSICAL_GOODS: { shows: 'thing', isTicket: false, gameList: 'things', history: null, drawing: 'parcel' },
  COUPON: { shows: 'thing', isTicket: true, gameList: 'coupons', history: 'COUPONS', drawing: 'trophy' },
  /** Types that this version of the app doesn't know. */
  OTHER: { shows: null, isTicket: false, gameList: null, history: null, drawing: null },
} as const satisfies Record<string, PrizeKind>;
type PrizeType = keyof typeof prizeKinds;

export const kindOf = ({ prizeType = '' }: Pick<Prize, 'prizeType'>): PrizeKind =>
  prizeKinds[Object.hasOwn(prizeKinds, prizeType) ? (prizeType as PrizeType) : 'OTHER'];

export const typeIn = (tab: HistoryTab): PrizeType | undefined =>
  (Object.keys(prizeKinds) as PrizeType[]).find((type) => prizeKinds[type].history === tab);

/** Content of a stamp, a chest or a spin. */
export interface Prize {
  /** Normally a `PrizeType`, but the backend may send new types. */
  prizeType?: string;
  /** Number of points. */
  rewards?: number;
  stampName?: string;
  stampDesc?: string;
  imageUrl?: string;
  couponCode?: string;
  couponLink?: string;
  couponExpiry?: Moment;
  terms: string[];
  /** Date when the points are credited. */
  creditOn?: Moment;
  campaignUid?: string;
  campaignName?: string;
  /** Pictures at which the reels of the slot machine stop, one digit for each reel. */
  jackpotSequence?: string;
  /** Message for sharing the prize. */
  shareText?: string;
  imageUrlPng?: string;
}

type Moment = string | number;

export const momentAt = (path: string, record: unknown): Moment | undefined =>
  stringAt(path, record) ?? numberAt(path, record);

/** Returns the texts of a list. A single text counts as a list with one text. */
export const oneOrMoreAt = (path: string, record: unknown): string[] =>
  (arrayAt(path, record) ?? [stringAt(path, record)]).flatMap((text) => stringAt('', text)?.trim() ?? []);

/** Parses a prize from a won stamp, or from the response that opens one. */
export function prizeOf(record: unknown): Prize {
  const text = (name: string) => stringAt(`additionalData.${name}`, record);
  return {
    prizeType: stringAt('prizeType', record) ?? text('prizeType'),
    rewards: amountAt('rewards', record),
    stampName: text('stampName'),
    stampDesc: text('stampDesc'),
    imageUrl: text('imageUrl'),
    couponCode: text('couponCode'),
    couponLink: text('couponLink'),
    couponExpiry: momentAt('additionalData.couponExpiry', record),
    terms: oneOrMoreAt('additionalData.terms', record),
    creditOn: momentAt('additionalData.creditOn', record),
    campaignUid: text('campaignUid'),
    campaignName: text('campaignName'),
    jackpotSequence: text('jackpotSequence'),
    shareText: text('shareText'),
    imageUrlPng: text('imageUrlPng'),
  };
}
