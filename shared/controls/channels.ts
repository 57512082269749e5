import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { os } from '../../platform/os';
import type { Domain } from './limits';

/** Payment channel: a way to pay with a card, for example online or at an ATM. */
export interface Channel {
  id: ChannelId;
  /**
   * Prefix of the channel's fields in the backend's data: "ecom" for "ecomLocked", "ecomLockedByParent" and
   * "ecomLimit".
   */
  stem: string;
  /** Name of the flag that switches the channel on. */
  allows: `allow${ChannelId}`;
  title: string;
  /** Text after the word "Activate", for example "online payments". */
  use: string;
  /** Name of a single payment through this channel, for example "online payment". */
  payment: string;
  /** Text after the words "transactions at", for example "websites and apps in India". */
  places: { domestic: string; international: string };
  /** True if the channel works without a physical card. */
  isVirtual?: boolean;
}

export type ChannelId = 'Ecom' | 'POS' | 'Contactless' | 'ATM' | 'BharatQR';

/** All payment channels, in the order in which the app shows them. */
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
    title: 'QR code',
    use: 'QR code payments in stores',
    payment: 'QR code payment',
    places: { domestic: 'stores with a QR code', international: '' },
    isVirtual: true,
  },
];

export const channelOf = (id: ChannelId) => channels.find((channel) => channel.id === id) ?? channels[0];

/** Types of payments with a card token instead of the card number. Their limits have a separate page. */
export const tokenPayments = [
  {
    id: 'EcomCof',
    limit: 'ecomCofLimit',
    title: 'Payments with a saved card',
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
 * Returns the domestic or international payment channels. Merchant QR is only for payments in India. It isn't available
 * on iPhones or with cards of the bank "ZARA".
 */
export const channelsOf = (domain: Domain): readonly Channel[] =>
  domain === 'domestic' && os.name === 'android' && GLOBAL_DATA.bankCode !== 'ZARA'
    ? channels
    : channels.filter(({ id }) => id !== 'BharatQR');
