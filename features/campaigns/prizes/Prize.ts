import { arrayAt, numberAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';

export type HistoryTab = 'COUPONS' | 'STAMPS';

interface PrizeKind {
  /**
   * "points": the app shows the number of points. "thing": the app shows the prize's picture and name. Null for unknown
   * prize types.
   */
  shows: 'points' | 'thing' | null;
  /** True if the app shows the prize as a ticket, like a coupon. */
  isTicket: boolean;
  /** List on the slot machine's page that contains prizes of this type. Null if no list contains them. */
  gameList: 'coupons' | 'things' | null;
  /** Tab of the prize history that contains prizes of this type. Null if no tab contains them. */
  history: HistoryTab | null;
  /** Drawing beside the name of a customer who has won a prize of this type. Null if there is no drawing. */
  drawing: 'trophy' | 'parcel' | null;
}

/** Display rules for each prize type. The keys are the backend's names for the types. */
const prizeKinds = {
  REWARDS: { shows: 'points', isTicket: false, gameList: null, history: 'STAMPS', drawing: 'trophy' },
  PHYSICAL_GOODS: { shows: 'thing', isTicket: false, gameList: 'things', history: null, drawing: 'parcel' },
  COUPON: { shows: 'thing', isTicket: true, gameList: 'coupons', history: 'COUPONS', drawing: 'trophy' },
  /** Used for all prize types that this app version doesn't know. */
  OTHER: { shows: null, isTicket: false, gameList: null, history: null, drawing: null },
} as const satisfies Record<string, PrizeKind>;
type PrizeType = keyof typeof prizeKinds;

export const kindOf = ({ prizeType = '' }: Pick<Prize, 'prizeType'>): PrizeKind =>
  prizeKinds[Object.hasOwn(prizeKinds, prizeType) ? (prizeType as PrizeType) : 'OTHER'];

export const typeIn = (tab: HistoryTab): PrizeType | undefined =>
  (Object.keys(prizeKinds) as PrizeType[]).find((type) => prizeKinds[type].history === tab);

/** Prize from a stamp, a prize chest or a spin of the slot machine. */
export interface Prize {
  /** Normally a `PrizeType`, but the backend may send types that this app version doesn't know. */
  prizeType?: string;
  /** Number of reward points. Undefined for other prizes, such as coupons. */
  rewards?: number;
  stampName?: string;
  stampDesc?: string;
  imageUrl?: string;
  couponCode?: string;
  couponLink?: string;
  couponExpiry?: Moment;
  terms: string[];
  creditOn?: Moment;
  campaignUid?: string;
  campaignName?: string;
  /**
   * Pictures at which the slot machine stops, for example "805". Each digit is the index of the picture on one reel.
   */
  jackpotSequence?: string;
  shareText?: string;
  imageUrlPng?: string;
}

type Moment = string | number;

export const momentAt = (path: string, record: unknown): Moment | undefined =>
  stringAt(path, record) ?? numberAt(path, record);

/** Returns the texts at `path`. A single text is returned as a list with one element. */
export const oneOrMoreAt = (path: string, record: unknown): string[] =>
  (arrayAt(path, record) ?? [stringAt(path, record)]).flatMap((text) => stringAt('', text)?.trim() ?? []);

/** Parses a prize. `record` is an item of the prize list, or the response to the request that opens a prize. */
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
