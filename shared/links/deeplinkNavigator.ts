import type { RouteName } from '../../core/navigation/Routes';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { os } from '../../platform/os';

const routes = new Map<string, RouteName>([
  ['prof', 'Profile'],
  ['rp', 'Rewards'],
  ['cc', 'QuorvelControls'],
  ['cardControls', 'QuorvelControls'],
  ['bill', 'QuorvelStatement'],
  ['repay', 'ConfirmAmount'],
  ['mobileRecharge', 'MobileRecharge'],
  ['myFamily', 'FamilyFirstScreen'],
  ['aroundYou', 'AroundYouCategorySelector'],
  ['store', 'Store'],
  ['vyntrips', 'VynTripsHome'],
  ['bgtben', 'BudgetBenefits'],
  ['bgt', 'BudgetSpendsPlanner'],
  ['storegv', 'Vouchers'],
  ['declined', 'DeclinedTransactions'],
  ['5uPU', 'DormantAccountClose'],
  ['VynDash', 'MyLoanDashboard'],
  ['VynCash', 'PlccStory'],
  ['MITCConsent', 'MITCConsent'],
  ['rentDash', 'RentDashboard'],
  ['contactus', 'CustomerSupport'],
  ['profBot', 'CustomerSupport'],
  ['custSupport', 'CustomerSupport'],
  ['vynBox', 'NotificationsScreen'],
  ['subs', 'SubscriptionDashboard'],
  ['refer', 'ReferralProgram'],
  ['open', 'HomeScreen'],
  ['txns', 'Analysis'],
  ['offers', 'Offers'],
  ['edb', 'DashBoardEmi'],
  ['emiOffers', 'DashBoardEmi'],
  ['ec', 'EmiOffersDashboard'],
  ['BBPS', 'BBPSEntry'],
]);

/**
 * Returns the route for the last part of a short link: "https://link.quorvel.example/bill" → "QuorvelStatement".
 * Returns "" if the link leads to no page.
 */
export function deeplinkNavigator(url: string): RouteName | '' {
  const key = (os.name === 'android' ? url.split('#', 1)[0] : url).split('/').pop() ?? '';
  // The newer page to track a card's delivery works only with some couriers.
  if (key === 'track') return GLOBAL_DATA.newDeliveryDetails?.trackingActiveV2 ? 'NewTrackCard' : 'TrackCard';
  return routes.get(key) ?? '';
}
