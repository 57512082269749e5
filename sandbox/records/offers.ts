import { pictureAddress } from '../pictures';
import { daysFromNow } from './dates';
import { logoOf } from './logos';

// Merchants' offers for customers who pay with the card.

export interface Offer {
  offerId: string;
  merchantName: string;
  offerTitle: string;
  offerShortTitle?: string;
  /** Number of days until the offer ends. */
  days: number;
  /** Lowest price for which the offer is valid, in rupees. */
  minTxnAmount?: number;
  /** Maximum cashback in rupees. Undefined if the customer doesn't get money back. */
  maxCashback?: number;
  category?: string | string[];
  /** Name of the image, such as "books-blue". If undefined, the app shows one of its own pictures. */
  banner?: string;
  /** Name of the image in the section "Newly Released". Undefined if the offer isn't new. */
  poster?: string;
  /** Names of the images on the offer's page. */
  gallery?: string[];
  /** Other fields, in the backend's format. */
  [name: string]: unknown;
}

/** Offers by the section of the app that shows them. No merchant is in two sections. */
export const offerSections = {
  newlyReleased: [
    {
      offerId: 'o-1',
      merchantName: 'Sahyadri Books',
      offerTitle: '10% off on everything above ₹ 1,000',
      offerShortTitle: '10% off',
      days: 60,
      minTxnAmount: 1000,
      maxCashback: 500,
      category: 'Shopping',
      banner: 'books-blue',
      poster: 'books',
      redemptionCode: 'READ10',
      gallery: ['books-blue', 'open-book-green', 'notebook-gold'],
    },
    {
      offerId: 'o-7',
      merchantName: 'Matinee Tickets',
      offerTitle: 'Buy one film ticket and get one free, up to ₹ 300',
      offerShortTitle: 'Second ticket free',
      days: 17,
      minTxnAmount: 400,
      maxCashback: 300,
      category: 'Entertainment',
      banner: 'clapper-board-gold',
      poster: 'films',
    },
  ],
  topPicks: [
    {
      offerId: 'o-3',
      merchantName: 'Konkan Stays',
      offerTitle: '₹ 1,500 off for two nights by the sea',
      offerShortTitle: '₹ 1,500 off',
      days: 45,
      minTxnAmount: 6000,
      maxCashback: 1500,
      category: 'Travel',
      banner: 'beach-with-umbrella-gold',
      redemptionUrl: 'https://stays.example.com/quorvel',
    },
    {
      offerId: 'o-8',
      merchantName: 'Lotus Sarees',
      offerTitle: '15% off on silk sarees above ₹ 4,000',
      offerShortTitle: '15% off silk',
      days: 24,
      minTxnAmount: 4000,
      maxCashback: 2000,
      category: 'Shopping',
      banner: 'thread-tint',
      isOffline: true,
    },
    {
      offerId: 'o-11',
      merchantName: 'Raga Music',
      offerTitle: '20% off on guitars and tablas',
      offerShortTitle: '20% off',
      days: 31,
      minTxnAmount: 2500,
      maxCashback: 1500,
      category: ['Entertainment', 'Shopping'],
      banner: 'musical-notes-blue',
    },
  ],
  topBrands: [
    {
      offerId: 'o-2',
      merchantName: 'Kaveri Electronics',
      offerTitle: 'Pay in 6 parts without interest',
      offerShortTitle: '6 parts, no interest',
      days: 90,
      minTxnAmount: 5000,
      category: 'Electronics',
      banner: 'laptop-green',
      topBrand: true,
      isOffline: true,
      tenure: '6',
      sameEmiPrice: true,
      redemptionButtons: [
        { text: 'Find a store', redirectType: 'SCREEN', redirectValue: 'AroundYouCategorySelector' },
      ],
    },
    {
      offerId: 'o-9',
      merchantName: 'Malabar Furniture House',
      offerTitle: 'Sofas and beds in 9 parts without interest',
      offerShortTitle: '9 parts, no interest',
      days: 75,
      minTxnAmount: 15000,
      category: 'Home',
      banner: 'bed-tint',
      topBrand: true,
      isOffline: true,
      tenure: '9',
      sameEmiPrice: true,
    },
    {
      offerId: 'o-10',
      merchantName: 'Nilgiri Cycles',
      offerTitle: '₹ 1,000 off on every bicycle',
      offerShortTitle: '₹ 1,000 off',
      days: 38,
      minTxnAmount: 8000,
      maxCashback: 1000,
      category: 'Sports',
      banner: 'national-park-green',
      topBrand: true,
      isOffline: true,
    },
  ],
  /** Offers of the card network, in the section "Offers for your card". */
  ofNetwork: [
    {
      offerId: 'o-4',
      merchantName: 'Lisboa Walks',
      offerTitle: 'A third guest comes along free on all tours in Europe',
      offerShortTitle: 'Third guest free',
      days: 120,
      minTxnAmount: 3000,
      category: 'Travel',
      randomImageIndex: 1,
      international: true,
    },
    {
      offerId: 'o-6',
      merchantName: 'Skyway Lounges',
      offerTitle: 'Breakfast before an early flight',
      offerShortTitle: 'Free breakfast',
      days: 180,
      category: ['Travel', 'Dining'],
      banner: 'croissant-blue',
      isOffline: true,
      international: true,
    },
  ],
  recommended: [
    {
      offerId: 'o-12',
      merchantName: 'Annapurna Stores',
      offerTitle: '₹ 150 off on groceries above ₹ 1,500',
      offerShortTitle: '₹ 150 off',
      days: 10,
      minTxnAmount: 1500,
      maxCashback: 150,
      category: 'Groceries',
      banner: 'leafy-green-gold',
      isOffline: true,
    },
    {
      offerId: 'o-5',
      merchantName: 'Blue Lantern Cafe',
      offerTitle: 'Two for one on weekdays',
      offerShortTitle: 'Two for one',
      days: 20,
      minTxnAmount: 200,
      category: ['Dining', 'Shopping'],
      randomImageIndex: 3,
      isOffline: true,
    },
  ],
} satisfies Record<string, Offer[]>;

export const allOffers: readonly Offer[] = Object.values(offerSections).flat();

/** Offers of stores where customers can convert purchases to EMIs of the bank. */
export const bankEmiOffers: readonly Offer[] = [
  {
    offerId: 'e-1',
    merchantName: 'Kaveri Electronics',
    offerTitle: '16% off on televisions',
    days: 40,
    minTxnAmount: 20000,
    maxCashback: 8000,
    category: ['Electronics'],
    banner: 'television-green',
  },
  {
    offerId: 'e-2',
    merchantName: 'Malabar Furniture House',
    offerTitle: '16% off on sofas and beds',
    days: 55,
    minTxnAmount: 15000,
    maxCashback: 6000,
    category: ['Home', 'Furniture'],
    banner: 'couch-and-lamp-gold',
  },
  {
    offerId: 'e-3',
    merchantName: 'Nilgiri Cycles',
    offerTitle: '16% off on all cycles',
    days: 28,
    minTxnAmount: 8000,
    maxCashback: 3000,
    category: ['Sports'],
    banner: 'bicycle-tint',
  },
  {
    offerId: 'e-4',
    merchantName: 'Deccan Mobiles',
    offerTitle: '16% off on phones',
    days: 33,
    minTxnAmount: 10000,
    maxCashback: 4000,
    category: ['Electronics', 'Mobiles'],
    banner: 'mobile-phone-gold',
  },
  // This offer has no category, to test incomplete data.
  {
    offerId: 'e-5',
    merchantName: 'Vindhya Bazaar',
    offerTitle: 'Up to 16% off',
    days: 65,
    minTxnAmount: 3000,
    maxCashback: 1000,
    banner: 'shopping-bags-green',
  },
];

/** Returns an offer in the backend's format. */
export const listedOffer = ({ days, banner, poster, gallery, ...offer }: Offer, host: string | null) => ({
  visaOfferId: `v-${offer.offerId}`,
  enterpriseId: 'ent-1',
  bannerUrl: banner && pictureAddress(host, `banners/${banner}`),
  logUrl: logoOf(offer.merchantName, host),
  newReleaseBannerActive: poster !== undefined,
  newReleaseBanner: poster && pictureAddress(host, `posters/${poster}`),
  gallery: gallery?.map((name) => pictureAddress(host, `banners/${name}`)),
  expiryDate: daysFromNow(days),
  randomImageIndex: 0,
  isOffline: false,
  international: false,
  termsAndConditions: [
    { title: 'Pay with your Quorvel card.' },
    { title: 'Valid for one order a month. Can’t be used with other codes.' },
  ],
  ...offer,
});
