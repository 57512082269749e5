import { linkRules, linkRulesOf, routePaths } from '../../app/routeTable';
import { setLinkRules } from '../../core/navigation/linkParams';
import { setRoutePaths } from '../../core/navigation/navigate';
import { type AreaRoutes, noLink, notBuiltYet } from '../../core/navigation/Routes';
import { signInAs } from '../../sandbox/testing';
import { redirectFromLink } from './redirectFromLink';

const navigate = jest.fn();
const follow = (type: string, value: unknown, said: Record<string, unknown> = {}) => {
  redirectFromLink({ navigate, goBack: () => {}, currentRouteName: 'HomeScreen' }, type, value, said);
  return navigate.mock.calls;
};

beforeEach(async () => {
  navigate.mockReset();
  setRoutePaths(routePaths);
  setLinkRules(linkRules);
  await signInAs('asha');
});

test.each<[route: string, said: Record<string, unknown>, params: Record<string, unknown>]>([
  ['Profile', { id: '1', transition: 'fadeIn' }, {}],
  ['ConfirmAmount', { amount: '99999', cameFrom: 'AutoPay' }, {}],
  ['CardControlsNavigator', { screen: 'TransactionControls', params: { network: 'VISA' } }, {}],
  ['MyControls', { returnScreen: 'SetCardPin' }, {}],
  ['ActivityHistory', { selectedIndex: 'Referral', calledFrom: 'home' }, { selectedIndex: 'Referral' }],
  ['RewardBurnSearch', { searchText: 'Blue Lantern' }, { searchText: 'Blue Lantern' }],
  ['RewardBurnSearch', { searchText: { length: 3 } }, {}],
  ['SurveysScreen', { uuid: 'b7-c_1', isSurveyFilled: 'false' }, { uuid: 'b7-c_1' }],
  ['SurveysScreen', { isSurveyFilled: 'true' }, { isSurveyFilled: true }],
  ['PollsScreen', { uuid: '../survey/b7' }, {}],
  ['TransactionsDetails', { transactionId: '412', showSupport: 'true' }, { transactionId: '412' }],
])('a link to %s that says %j hands over %j', (route, said, params) => {
  expect(follow('SCREEN', route, said)).toEqual([[route, { calledFrom: 'PN', ...params }]]);
});

test.each([
  'SetAppPin',
  'SetCardPin',
  'SendMoney',
  'PaymentState',
  'UPI',
  'RePaymentStatus',
  'BillingDetails',
  'FinalizedAddress',
  'StartVideoKyc',
  'tokenUpdate',
  'WebRedirection',
])('no link opens %s', (route) => {
  expect(follow('SCREEN', route)).toEqual([]);
  expect(follow('SCREEN', [route])).toEqual([]);
});

test('what a redirection itself hands over stays', () => {
  expect(follow('TRANSACTION', '412', { transactionId: '7' })).toEqual([
    ['TransactionsDetails', { transactionId: '412' }],
  ]);
});

test('a stack is as open as its first screen, and a closed one closes all in it', () => {
  const table = {
    VynTripNavigator: { screens: { CurrencyList: noLink(notBuiltYet), MyTrips: notBuiltYet } },
    UPI: noLink({ screens: { OpenDashboard: { screens: { QRCodeScan: notBuiltYet } } } }),
  } satisfies AreaRoutes;
  expect(linkRulesOf(Object.entries(table))).toEqual({
    VynTripNavigator: 'never',
    CurrencyList: 'never',
    MyTrips: {},
    UPI: 'never',
    OpenDashboard: 'never',
    QRCodeScan: 'never',
  });
});
