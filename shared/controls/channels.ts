import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { os } from '../../platform/os';
import type { Domain } from './limits';

/** Way to pay with a card, with its texts and its names in the backend's data. */
export interface Channel {
  id: ChannelId;
  /** Prefix of the backend's flags and limit: "ecom" for "ecomLocked", "ecomLockedByParent" and "ecomLimit". */
  stem: string;
  /** Flag that switches the channel on. */
  allows: `allow${ChannelId}`;
  title: string;
  /** Text after "Activate", for example "online payments". */
  use: string;
  /** Singular name of a payment, for the texts about its limit. */
  payment: string;
  /** Text after "transactions at", by domain. */
  places: { domestic: string; international: string };
  /** True if the channel works without a physical card. */
  isVirtual?: boolean;
}

export type ChannelId = 'Ecom' | 'POS' | 'Contactless' | 'ATM' | 'BharatQR';

/** All channels, in display order. */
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
    places: {
      domestic: 'contactless card machines in India',
      international: 'contactless card machines abroad',
    },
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
    use: 'merchant QR payments',
    payment: 'merchant QR payment',
    places: { domestic: 'merchants with a QR code', international: '' },
    isVirtual: true,
  },
];

export const channelOf = (id: ChannelId) => channels.find((channel) => channel.id === id) ?? channels[0];

/** Payments with a card token instead of the card number. A separate page shows their limits. */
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

/**
 * Returns the channels of a domain. Merchant QR is only for payments in India, and isn't available on iPhones or with
 * cards of the bank "ZARA".
 */
export const channelsOf = (domain: Domain): readonly Channel[] =>
  domain === 'domestic' && os.name === 'android' && GLOBAL_DATA.bankCode !== 'ZARA'
    ? channels
    : channels.filter(({ id }) => id !== 'BharatQR');
