import { pictureAddress, tints } from './pictures';

const offerTile = (host: string | undefined, title: string, icon: string, tint: keyof typeof tints) => ({
  title,
  iconUrl: pictureAddress(host, `icons/${icon}-${tint}`),
  shadowColorCode: tints[tint],
  redirectType: 'OFFER',
  redirectValue: '',
});

const upi = (redirectValue: string) => ({ redirectType: 'UPI', redirectValue });
const upiItem = (title: string, action: string) => ({ title, shadowColorCode: tints.blue, ...upi(action) });

/** What the company configures for everybody, where the app has no default of its own. */
export const remoteConfig = (host?: string): Record<string, string | number | boolean> => ({
  // Nobody waits here for a decision that is already made.
  qvApplicationFetchTime: 200,
  repaymentConfig: JSON.stringify({ autopayMethods: ['UPI'], upiAutoPayLimit: 100000 }),
  paySectionConfig: JSON.stringify({
    HomeScreen: {
      title: 'Pay',
      active: true,
      items: [
        upiItem('Scan QR', 'SCAN_AND_PAY'),
        upiItem('Send Money', 'UI_SEND_MONEY'),
        upiItem('Check Balance', 'CHECK_BALANCE'),
        upiItem('Manage UPI', 'MANAGEMENT'),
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
        offerTile(host, 'Food', 'redeem', 'amber'),
        offerTile(host, 'Travel', 'location-on', 'green'),
        offerTile(host, 'Electronics', 'star', 'blue'),
      ],
    },
  }),
});
