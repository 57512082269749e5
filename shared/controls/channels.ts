import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { os } from '../../platform/os';
import type { Domain } from './limits';

/** Where a card can be used: the texts, and the names that the backend has for it. */
export interface Channel {
  id: ChannelId;
  /** The flags and the limit begin with it: "ecomLocked", "ecomLockedByParent", "ecomLimit". */
  stem: string;
  /** The flag that allows it. */
  allows: `allow${ChannelId}`;
  title: string;
  /** After "Activate": "online payments". */
  use: string;
  /** One such payment, where its limit is shown. */
  payment: string;
  /** After "transactions at", by domain. */
  places: { domestic: string; international: string };
  /** Works without a physical card. */
  isVirtual?: boolean;
}

export type ChannelId = 'Ecom' | 'POS' | 'Contactless' | 'ATM' | 'BharatQR';

/** In the order in which they are shown. */
export const channels: readonly Channel[] = [
  {
    id: 'Ecom',
    stem: 'ecom',
    allows: 'allowEcom',
    title: 'Online',
    use: 'online payments',
    payment: 'online payment',
    places: { domestic: 'websites and apps in India', international: 'websites and apps abroad' },
    isVirtual: true,
  },
  {
    id: 'POS',
    stem: 'pos',
    allows: 'allowPOS',
    title: 'In stores',
    use: 'card payments in stores',
    payment: 'store payment',
    places: { domestic: 'stores in India', international: 'stores abroad' },
  },
  {
    id: 'Contactless',
    stem: 'contactless',
    allows: 'allowContactless',
    title: 'Contactless',
    use: 'contactless payments',
    payment: 'contactless payment',
    places: { domestic: 'contactless terminals in India', international: 'contactless terminals abroad' },
  },
  {
    id: 'ATM',
    stem: 'atm',
    allows: 'allowATM',
    title: 'ATM',
    use: 'ATM withdrawals',
    payment: 'ATM withdrawal',
    places: { domestic: 'ATMs in India', international: 'ATMs abroad' },
  },
  {
    id: 'BharatQR',
    stem: 'bharatQR',
    allows: 'allowBharatQR',
    title: 'Merchant QR',
    use: 'payments by merchant QR',
    payment: 'merchant QR payment',
    places: { domestic: 'merchants with a QR code', international: '' },
    isVirtual: true,
  },
];

export const channelOf = (id: ChannelId) => channels.find((channel) => channel.id === id) ?? channels[0];

/** Payments in which a token stands for the card. Their limits have a page of their own. */
export const tokenPayments = [
  {
    id: 'EcomCof',
    limit: 'ecomCofLimit',
    title: 'Saved card payments',
    payment: 'saved card payment',
    text: 'Includes Tokenized E-commerce transactions',
  },
  {
    id: 'TapAndPay',
    limit: 'tapAndPayLimit',
    title: 'Tap & Pay',
    payment: 'tap & pay',
    text: 'Includes Tokenized Tap & Pay transactions',
  },
] as const;

/** Merchant QR is for Indian merchants; iPhones and one bank's cards can't pay by it. */
export const channelsOf = (domain: Domain): readonly Channel[] =>
  domain === 'domestic' && os.name === 'android' && GLOBAL_DATA.bankCode !== 'ZARA'
    ? channels
    : channels.filter(({ id }) => id !== 'BharatQR');
