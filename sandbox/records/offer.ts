/*
 * Builds a single offer that has a default for each listed field, which callers can replace or
 * extend through `details`.
 */
import { daysFromNow } from './dates';

/**
 * The default `expiryDate` is worked out on each call, 60 days from the current day.
 */
export const offer = (details: Record<string, unknown> = {}) => ({
  offerId: 'o-1',
  visaOfferId: 'v-1',
  enterpriseId: 'ent-1',
  merchantName: 'Sahyadri Books',
  offerTitle: '10% off on everything above ₹ 1,000',
  offerShortTitle: '10% off',
  bannerUrl: '',
  logUrl: '',
  newReleaseBannerActive: false,
  newReleaseBanner: '',
  expiryDate: daysFromNow(60),
  randomImageIndex: 0,
  topBrand: false,
  isOffline: false,
  international: false,
  category: 'Shopping',
  minTxnAmount: 1000,
  maxCashback: 500,
  termsAndConditions: [
    { title: 'Pay with your Quorvel card.' },
    { title: 'Valid for one order a month. Can’t be used with other codes.' },
  ],
  ...details,
});
