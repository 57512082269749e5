/*
 * Produces the campaign list and the tile list, with picture addresses built from the host of the
 * request. The campaign handler combines a fixed set of banners with the prizes of the customer,
 * and the prizes also decide whether the banners of the game are shown. The tiles are a fixed
 * table too, except for the first one, which depends on the customer's UPI state and cards.
 */
import { on } from '../handlers';
import { pictureAddress, tints } from '../pictures';
import { campaign, POINTS_FAIR } from '../records/campaign';
import type { Person } from '../records/person';
import { prizeCampaignsFor } from './prizes';

// Simulates the backend endpoints for campaign banners and for the tiles on the home tab.

const SPIN_AND_WIN = 'J1';

/**
 * The list is built anew for each request, because the picture addresses contain the host. Several
 * entries share a name and differ in `screenName`, so the `uid` tells them apart, not the name.
 */
const campaigns = (host: string | null) => {
  // The name is the last part of the picture's path: "fair" leads to "banners/fair".
  const banner = (name: string) => ({ outerBannerUrl: pictureAddress(host, `banners/${name}`) });
  return [
    campaign({
      name: 'Points fair',
      description: 'You earn points for every purchase.',
      ...banner('fair'),
    }),
    campaign({
      uid: 'U2',
      name: 'Pay in parts',
      redirectType: 'EMI_OFFER',
      redirectValue: '',
      ...banner('emi'),
    }),
    campaign({
      uid: 'U3',
      name: 'Invite a friend',
      redirectType: 'SCREEN',
      redirectValue: 'ReferralProgram',
      ...banner('friends'),
    }),
    campaign({
      uid: 'U4',
      name: 'Spin and win',
      screenName: 'Rewards',
      redirectValue: SPIN_AND_WIN,
      ...banner('wheel'),
    }),
    campaign({
      uid: 'U5',
      name: 'Points fair',
      screenName: 'Offers',
      redirectValue: POINTS_FAIR,
      ...banner('fair'),
    }),
    campaign({
      uid: 'U6',
      name: 'Pay in parts',
      screenName: 'DashBoardEmi',
      redirectType: 'EMI_OFFER',
      redirectValue: '',
      ...banner('emi'),
    }),
    campaign({
      uid: 'U7',
      name: 'Pay in parts',
      screenName: 'EmiOffersDashboard',
      redirectType: 'SCREEN',
      redirectValue: 'SixteenPercentScreen',
      ...banner('emi'),
    }),
    campaign({
      uid: 'U8',
      name: 'Spin and win',
      screenName: 'ReferralProgram',
      redirectValue: SPIN_AND_WIN,
      ...banner('wheel'),
    }),
    campaign({
      uid: 'U9',
      name: 'Family cards',
      screenName: 'FamilyPrimaryDashboard',
      redirectType: 'SCREEN',
      redirectValue: 'FamilyInvite',
      ...banner('family'),
    }),
    campaign({
      uid: 'U10',
      name: 'Your budget',
      screenName: 'BudgetSpendsPlanner',
      redirectType: 'SCREEN',
      redirectValue: 'Analysis',
      ...banner('budget'),
    }),
    campaign({
      uid: 'U12',
      name: 'Stores near you',
      screenName: 'EmiOffersDashboard',
      redirectType: 'SCREEN',
      redirectValue: 'SixteenPercentScreen',
      ...banner('stores'),
    }),
    campaign({
      uid: 'U13',
      name: 'Gift cards for friends',
      screenName: 'Store',
      redirectType: 'VYNSTORE_VOUCHERS',
      redirectValue: '101',
      ...banner('gifts'),
    }),
    campaign({
      uid: 'U11',
      name: 'Long weekend',
      screenName: 'VynTripsHome',
      redirectType: 'OFFER',
      redirectValue: 'o-3',
      ...banner('trips'),
    }),
  ];
};
on('festCampaign', 'GET', ({ person, headers, query }) => {
  const host = headers.get('host');
  const type = query.get('type');
  // Chests are answered on their own, without banners. The last argument selects them; the call
  // below passes false to get the other prizes.
  if (type === 'CHEST') return { campaignList: prizeCampaignsFor(person, host, true) };
  // Needed even for type "B", whose reply contains no prizes, because the next check looks for the
  // game among them.
  const prizes = prizeCampaignsFor(person, host, false);
  // The banner of "Spin and win" is only shown to customers who can play the game.
  const plays = prizes.some(({ campaign: { uid } }) => uid === SPIN_AND_WIN);
  // Filters by name because two banners, U4 and U8, lead to the game. A customer who can't play
  // gets 11 of the 13 banners.
  const banners = campaigns(host).filter(({ campaign: { name } }) => plays || name !== 'Spin and win');
  // Type "B" returns banners alone. Any other type, or none, returns the prizes first and the
  // banners after them.
  return { campaignList: type === 'B' ? banners : [...prizes, ...banners] };
});

/**
 * Ties the table to the keys of `tints`, so a misspelled colour fails to compile instead of giving
 * a tile without a shadow colour.
 */
type Tint = keyof typeof tints;
/**
 * The order here is the order in the reply. The tag is optional, and only the first entry has one.
 */
const tiles: readonly [title: string, icon: string, tint: Tint, type: string, value: string, tag?: string][] =
  [
    ['Offers', 'redeem', 'blue', 'OFFER', '', 'New'],
    ['Pay in parts', 'insert-chart', 'green', 'EMI_OFFER', ''],
    ['Store', 'store', 'amber', 'VYNSTORE_BILL', ''],
    ['Recharge', 'sim-card', 'blue', 'VYNSTORE_BILL', 'MOBILE_PREPAID'],
    ['Bills', 'receipt', 'green', 'SCREEN', 'BBPSEntry'],
    ['Payments', 'flash-on', 'amber', 'SCREEN', 'PaymentDashboard'],
    ['Near you', 'location-on', 'green', 'SCREEN', 'AroundYouCategorySelector'],
    ['Budget', 'tune', 'amber', 'SCREEN', 'BudgetSpendsPlanner'],
    ['Rent', 'home', 'blue', 'SCREEN', 'RentDashboard'],
  ];
/**
 * Returns the UPI tile of the home tab. The tile opens the QR code scanner, or the UPI setup if UPI isn't active yet.
 */
const upiTile = ({ upi, cards }: Person) => {
  // A RuPay card that isn't created yet changes the setup process. Without such a card, including
  // when the customer has no RuPay card at all, the plain "SETUP" is used.
  const waits = cards.some(({ network, cardStatus }) => network === 'RUPAY' && cardStatus === 'NOT_CREATED');
  const process = waits ? 'RUPAY_UPI_SETUP' : 'SETUP';
  // Active UPI takes priority over a waiting card: the tile then opens the scanner, and `process`
  // is ignored.
  return {
    id: 'QuorvelUPI',
    title: upi.isActive ? 'Scan & Pay' : 'Set up UPI',
    redirectionAction: { redirectType: 'UPI', redirectValue: upi.isActive ? 'SCAN_AND_PAY' : process },
  };
};
// The UPI tile comes first. Ids of the other tiles are derived from their titles, so "Pay in
// parts" becomes "pay-in-parts" and two tiles must not share a title. Icon and tint are joined
// into one picture name, such as "icons/redeem-blue".
on('fetchDashboardButtons', 'GET', ({ headers, person }) => ({
  data: [
    upiTile(person),
    ...tiles.map(([title, icon, tint, redirectType, redirectValue, tag]) => ({
      id: title.toLowerCase().replaceAll(' ', '-'),
      title,
      iconUrl: pictureAddress(headers.get('host'), `icons/${icon}-${tint}`),
      shadowColorCode: tints[tint],
      tag,
      redirectionAction: { redirectType, redirectValue },
    })),
  ],
}));
