import { arrayAt, numberAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';

export type HistoryTab = 'COUPONS' | 'STAMPS';

interface PrizeKind {
  /** What stands for it: its points, or its picture and its name. */
  shows: 'points' | 'thing' | null;
  /** The prize looks like a ticket, and opens as one. */
  isTicket: boolean;
  /** In which list of the game it stands once it is won. */
  gameList: 'coupons' | 'things' | null;
  /** The tab that lists all of its kind that the customer has won so far. */
  history: HistoryTab | null;
  /** Beside the name of somebody who has won it. */
  drawing: 'trophy' | 'parcel' | null;
}

/** What can be won, by the backend's names. */
const prizeKinds = {
  REWARDS: { shows: 'points', isTicket: false, gameList: null, history: 'STAMPS', drawing: 'trophy' },
  PHYSICAL_GOODS: { shows: 'thing', isTicket: false, gameList: 'things', history: null, drawing: 'parcel' },
  COUPON: { shows: 'thing', isTicket: true, gameList: 'coupons', history: 'COUPONS', drawing: 'trophy' },
  /** Of a kind that came after this app. */
  OTHER: { shows: null, isTicket: false, gameList: null, history: null, drawing: null },
} as const satisfies Record<string, PrizeKind>;
type PrizeType = keyof typeof prizeKinds;

export const kindOf = ({ prizeType = '' }: Pick<Prize, 'prizeType'>): PrizeKind =>
  prizeKinds[Object.hasOwn(prizeKinds, prizeType) ? (prizeType as PrizeType) : 'OTHER'];

export const typeIn = (tab: HistoryTab): PrizeType | undefined =>
  (Object.keys(prizeKinds) as PrizeType[]).find((type) => prizeKinds[type].history === tab);

/** What a stamp, a chest or a spin holds. */
export interface Prize {
  /** A `PrizeType`, as a rule. */
  prizeType?: string;
  /** Points. */
  rewards?: number;
  stampName?: string;
  stampDesc?: string;
  imageUrl?: string;
  couponCode?: string;
  couponLink?: string;
  couponExpiry?: Moment;
  terms: string[];
  /** When its points are credited. */
  creditOn?: Moment;
  campaignUid?: string;
  campaignName?: string;
  /** On which pictures the reels stop, a digit each. */
  jackpotSequence?: string;
  /** What goes out when it is shared. */
  shareText?: string;
  imageUrlPng?: string;
}

type Moment = string | number;

export const momentAt = (path: string, record: unknown): Moment | undefined =>
  stringAt(path, record) ?? numberAt(path, record);

/** The texts of a list; one alone counts too. */
export const oneOrMoreAt = (path: string, record: unknown): string[] =>
  (arrayAt(path, record) ?? [stringAt(path, record)]).flatMap((text) => stringAt('', text)?.trim() ?? []);

/** Of a stamp that was won, or of the answer that opens one. */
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
