import { pictureAddress, tints } from './pictures';

/** Returns a tile that opens an offer. If `redirectValue` is empty, the tile opens the list of all offers. */
const offerTile = (
  host: string | undefined,
  title: string,
  icon: string,
  tint: keyof typeof tints,
  redirectValue = '',
) => ({
  title,
  iconUrl: pictureAddress(host, `icons/${icon}-${tint}`),
  shadowColorCode: tints[tint],
  redirectType: 'OFFER',
  redirectValue,
});

const upi = (redirectValue: string) => ({ redirectType: 'UPI', redirectValue });

const payTile = (
  host: string | undefined,
  title: string,
  icon: string,
  tint: keyof typeof tints,
  redirectType: string,
  redirectValue: string,
) => ({ ...offerTile(host, title, icon, tint), redirectType, redirectValue });

/**
 * Returns the values that the simulated remote config sends to the app. All other settings keep their default values
 * from `remoteDefaults`.
 */
export const remoteConfig = (host?: string): Record<string, string | number | boolean> => ({
  // Number of milliseconds that the app waits before it asks for the bank's decision again. The simulated bank decides
  // immediately, so this value is small.
  qvApplicationFetchTime: 200,
  repaymentConfig: JSON.stringify({ autopayMethods: ['UPI'], upiAutoPayLimit: 100000 }),
  overduePartialPaymentFlow: 'BackButtonFlow',
  userReviewData: JSON.stringify([
    { review: 'I got my card in a few days. The app shows me where I spend my money.', name: 'Ananya' },
    { review: 'I bought a new fridge with my card. Now I pay for it in 6 EMIs.', name: 'Rohan' },
  ]),
  migration: JSON.stringify({
    showLater: true,
    cohortMessageObj: {
      cohortMessages: {
        KYCDN: {
          title: 'Your new card is almost ready',
          subTitle: 'Just a few steps left before you can use it',
          btnText: 'Continue',
          msgType: 'ON_THE_WAY',
        },
      },
    },
  }),
  paySectionConfig: JSON.stringify({
    HomeScreen: {
      title: 'Pay',
      active: true,
      items: [
        payTile(host, 'Recharge', 'sim-card', 'green', 'VYNSTORE_BBPS', 'MOBILE_PREPAID'),
        payTile(host, 'Rent', 'home', 'amber', 'SCREEN', 'RentDashboard'),
        payTile(host, 'Subscribe', 'refresh', 'green', 'SCREEN', 'AllSubscriptions'),
        payTile(host, 'Card bill', 'receipt', 'blue', 'SCREEN', 'ConfirmAmount'),
        { title: 'Send Money', shadowColorCode: tints.blue, ...upi('UI_SEND_MONEY') },
      ],
      viewAll: { ctaName: 'UPI history', title: 'Pay', active: true, ...upi('UI_UPI_TRANSACTION_HISTORY') },
      upi: {
        safetyTips: {
          title: 'UPI safety',
          redirectType: 'WEB',
          redirectValue: 'https://www.quorvel.example/upi-safety',
        },
      },
    },
  }),
  offersSectionConfig: JSON.stringify({
    HomeScreen: {
      viewAll: { redirectType: 'SCREEN', redirectValue: 'Offers' },
      items: [
        offerTile(host, 'Food', 'redeem', 'amber', 'o-5'),
        offerTile(host, 'Travel', 'location-on', 'green', 'o-3'),
        offerTile(host, 'Electronics', 'star', 'blue', 'o-2'),
      ],
    },
  }),
});
