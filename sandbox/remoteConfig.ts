import { pictureAddress, tints } from './pictures';

const offerTile = (host: string | undefined, title: string, icon: string, tint: keyof typeof tints) => ({
  title,
  iconUrl: pictureAddress(host, `icons/${icon}-${tint}`),
  shadowColorCode: tints[tint],
  redirectType: 'OFFER',
  redirectValue: '',
});

/** What the company configures for everybody, where the app has no default of its own. */
export const remoteConfig = (host?: string): Record<string, string | number | boolean> => ({
  repaymentConfig: JSON.stringify({ autopayMethods: ['UPI'], upiAutoPayLimit: 100000 }),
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
