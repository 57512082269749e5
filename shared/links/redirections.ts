import { openLink } from '../../core/links/openLink';
import { authSession } from '../../core/session/authSession';
import type { NotificationEvent } from '../../platform/notifications';
import { handleRedirection } from '../bills/handleRedirection';
import { openTapped } from '../controls/approval/service/purchaseNotices';
import { DeclinedPurchase } from '../controls/DeclinedPurchase';
import { ActivityHistoryTabsEnums } from '../rewards/ActivityHistoryTabsEnums';
import { CAMPAIGN_DATA } from '../rewards/offers/CAMPAIGN_DATA';
import { offerChannels } from '../rewards/offers/offerChannels';
import { shareReferral } from '../sharing/shareReferral';
import { callBot } from '../support/callBot';
import { openExclusiveCampaign } from './openExclusiveCampaign';
import { openNamedScreen } from './openNamedScreen';
import { paramsOf, paramsText } from './paramsOf';
import type { RedirectNavigation } from './RedirectNavigation';
import { replaceUrlWithRealId } from './replaceUrlWithRealId';
import { UPIRedirectionHandler } from './UPIRedirectionHandler';
import { WEB_REDIRECTION_DATA } from './WEB_REDIRECTION_DATA';

interface Redirection {
  navigation: RedirectNavigation;
  /** Target of the redirection: a route name, URL or id. "" if there is no target. */
  value: string;
  /** Parameters for the page, as an object or as JSON text. */
  params: unknown;
  notification?: NotificationEvent;
}

type Redirect = (redirection: Redirection) => Promise<unknown> | void;

/**
 * Opens the page about a declined purchase. If the customer isn't logged in, the page opens after the login. Does
 * nothing if `params` lacks details of the purchase.
 */
function openDeclined(navigation: RedirectNavigation, params: unknown): void {
  DeclinedPurchase.storeNotificationData({ data: { additionalParams: paramsText(params) } });
  // If the home page isn't mounted, `storeNotificationData` only stores the declined purchase. This line then opens the
  // purchase's page.
  if (authSession.sessionId) DeclinedPurchase.handleNotification(navigation);
}

const openScreen: Redirect = ({ navigation, value, params }) =>
  value === 'InternationalTransDeclined'
    ? openDeclined(navigation, params)
    : openNamedScreen(navigation, value, { calledFrom: 'PN', ...paramsOf(params) });

/** Fills the placeholders in a URL. If this fails, returns the URL unchanged. */
const filled = (url: string) => replaceUrlWithRealId(url).catch(() => url);

const openOffers =
  (allOffers: 'Offers' | 'EmiOffersDashboard', offerType: string): Redirect =>
  ({ navigation, value }) => {
    if (!value) return navigation.navigate(allOffers);
    Object.assign(CAMPAIGN_DATA, { selectedMerchantId: value, offerType });
    navigation.navigate('MerchantOffers');
  };

const openStoreItem =
  (storyType: 'VOUCHER' | 'HOME_SERVICES'): Redirect =>
  ({ navigation, value }) => {
    const { currentRouteName: inFront = 'Store' } = navigation;
    // The back button returns to the current page. If the current page is already the introduction (`VynStoreStories`),
    // the back button opens the store.
    const returnScreen = inFront === 'VynStoreStories' ? 'Store' : inFront;
    navigation.navigate('VynStoreStories', { storyType, itemNo: value, returnScreen });
  };

export const needsValue: readonly string[] = [
  'SCREEN',
  'WEB',
  'WEB_TRANSACTION',
  'WEB_EXTERNAL',
  'SHARE',
  'TRANSACTION',
];

export const redirections: Readonly<Record<string, Redirect>> = {
  SCREEN: openScreen,

  WEB: async ({ navigation, value }) => {
    WEB_REDIRECTION_DATA.url = await filled(value);
    navigation.navigate('ExternalLink');
  },
  WEB_TRANSACTION: async ({ navigation, value }) =>
    navigation.navigate('WebRedirection', { link: await filled(value) }),
  WEB_EXTERNAL: async ({ value }) => openLink(await filled(value)),
  CLOSE_EXTERNAL_LINK: ({ navigation }) => {
    Object.assign(WEB_REDIRECTION_DATA, { url: null, headerName: null, data: undefined });
    if (navigation.pop) return navigation.pop(2);
    navigation.goBack();
    navigation.goBack();
  },

  EXCLUSIVE: ({ navigation, value }) =>
    value ? openExclusiveCampaign(navigation, value) : navigation.navigate('Offers'),
  OFFER: openOffers('Offers', offerChannels.card),
  EMI_OFFER: openOffers('EmiOffersDashboard', offerChannels.emi),
  SHARE: ({ value }) => shareReferral('share', value, null, true),

  VYNSTORE: ({ navigation }) => navigation.navigate('Store'),
  VYNSTORE_VOUCHER: openStoreItem('VOUCHER'),
  VYNSTORE_VOUCHERS: openStoreItem('VOUCHER'),
  VYNSTORE_HOME_SERVICES: openStoreItem('HOME_SERVICES'),
  VYNSTORE_ORDER_HISTORY: ({ navigation, value }) =>
    navigation.navigate('OrderHistory', { isBillsSelected: value === 'BILL' }),
  VYNSTORE_BBPS: ({ navigation, value }) => handleRedirection(navigation, value),

  NEED_HELP: ({ navigation, value }) => {
    const [categoryId, questionId] = value.split('_');
    if (!categoryId) return navigation.navigate('CustomerSupport');
    if (questionId) return navigation.navigate('FaqAnswerScreen', { categoryId, questionId });
    navigation.navigate('NewCategoryScreen', { id: categoryId });
  },
  BOT: ({ navigation, value }) =>
    callBot(navigation, {
      calledFrom: value,
      botType: null,
      redirectionType: 'BOT',
      botLaunchMessage: null,
    }),

  ACTIVITY_HISTORY: ({ navigation, value }) =>
    navigation.navigate(
      'ActivityHistory',
      Object.hasOwn(ActivityHistoryTabsEnums, value) ? { selectedIndex: value } : undefined,
    ),
  TRANSACTION: ({ navigation, value }) =>
    navigation.navigate('TransactionsDetails', { transactionId: value }),

  SWIPE2PAY: ({ notification }) => openTapped(notification?.detail.notification.data),
  UPI: ({ value, notification }) =>
    UPIRedirectionHandler.handleNotification({ redirectionValue: value, notification }),
};
