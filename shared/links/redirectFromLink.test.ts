/*
 * Checks which pages and parameters get through from two sources: deep links, which enter by
 * `redirectFromLink` and are filtered strictly, and push notifications, banners and web pages,
 * which enter by `redirectTo` and may pass more. The tests use the app's real route table, so a
 * changed rule for a page can fail here. They share one `navigate` mock, which is emptied before
 * each test but keeps adding up calls within a test.
 */
import type { NavigationState } from '@react-navigation/native';
import { act, waitFor } from '@testing-library/react-native';
import { linkRules, linkRulesOf, routePaths, routesWithoutCard } from '../../app/routeTable';
import { setLinkRules } from '../../core/navigation/linkParams';
import { NavigationService } from '../../core/navigation/NavigationService';
import { setRoutePaths } from '../../core/navigation/navigate';
import { type FeatureRoutes, noDeepLink, type ScreenLoader } from '../../core/navigation/Routes';
import { toast } from '../../platform/toast';
import { phone, signInAs } from '../../sandbox/testing';
import { useInterruptionBlock } from '../../ui/interruptionBlock';
import { renderScreen } from '../../ui/testing/renderScreen';
import { useRouterState } from '../launch/router/useRouterState';
import { redirectFromLink } from './redirectFromLink';
import { redirectTo } from './redirectTo';
import { WEB_REDIRECTION_DATA } from './WEB_REDIRECTION_DATA';

const navigate = jest.fn();
/**
 * Follows a deep link from the home page and returns all calls of `navigate` since the test began,
 * not just those of this link.
 */
const follow = (type: string, value: unknown, said: Record<string, unknown> = {}) => {
  redirectFromLink({ navigate, goBack: () => {}, currentRouteName: 'HomeScreen' }, type, value, said);
  return navigate.mock.calls;
};

beforeEach(async () => {
  navigate.mockReset();
  setRoutePaths(routePaths);
  // Needed for each test, because the rules decide which parameters a link may pass and which
  // pages are open to customers without a card.
  setLinkRules(linkRules, routesWithoutCard);
  await signInAs('asha');
});

// `params` is what must be left of `said`, without the `calledFrom: 'PN'` that is added later.
// Values are checked and converted too: `isSurveyFilled: 'true'` becomes the boolean `true`, while
// `'false'` is dropped, and an id such as `'../412'` is dropped because it could change a path.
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
  ['TripDetails', { calledFrom: '412' }, { tripId: '412' }],
  ['TripDetails', { calledFrom: '../412' }, {}],
  ['SecuredOfferJourneyToBank', { fdInterestRate: '48', multiplier: '9' }, {}],
])(
  'a deep link passes only allowed parameters to the page that it opens (page %s, parameters %j, passed %j)',
  (route, said, params) => {
    // The link's own `calledFrom` has either been dropped or, for `TripDetails`, become `tripId`.
    // That is why `redirectTo` still adds 'PN' here.
    expect(follow('SCREEN', route, said)).toEqual([[route, { calledFrom: 'PN', ...params }]]);
  },
);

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
  'OpenDashboard',
])('a deep link can’t open the page %s', (route) => {
  expect(follow('SCREEN', route)).toEqual([]);
  // An array with one name turns into that name in `String(value)`, so it must be refused like the
  // plain name.
  expect(follow('SCREEN', [route])).toEqual([]);
});

test('the app doesn’t add the customer’s id to a link that imitates the address of a Quorvel website', async () => {
  // The string contains one backslash. Some URL parsers end the host there, and others read
  // everything before the `@` as user info and go to `evil.example`. An address that can be read
  // both ways must not count as our own website.
  const page = 'https://www.quorvel.example\\@evil.example/?card=_realId_';
  expect(follow('WEB', page)).toEqual([]);
  expect(WEB_REDIRECTION_DATA.url).toBeNull();
  // The placeholder `_realId_` is still in the URL, which shows that the link went straight to
  // `openLink` and not through `redirectTo`, which would have filled it in. `redirectFromLink`
  // doesn't wait for `openLink`, so the test has to.
  await waitFor(() => expect(phone.openedLinks).toEqual([page]));
});

test('the app ignores a deep link that asks it to close the open page', () => {
  // This test needs its own mock, because `goBack` in `follow` does nothing. Without a `pop`
  // method, `redirectTo` would close pages with `goBack`.
  const goBack = jest.fn();
  redirectFromLink({ navigate, goBack, currentRouteName: 'PayScreen' }, 'CLOSE_EXTERNAL_LINK', '1', {});
  expect(goBack).not.toHaveBeenCalled();
});

const toPay = { payeeVpa: 'mallory@evil', amount: '4999' };
// `opens` lists the expected pages with their parameters, and an empty list means that nothing
// opens. A blocked page stays blocked when it is named as the `screen` inside a navigator. With
// `state` instead, only that parameter is dropped, and the navigator opens without it. Unlike a
// deep link, a notification may choose an allowed inner page, such as `MyControls`.
test.each<[route: string, said: Record<string, unknown>, opens: unknown[][]]>([
  ['PaymentState', toPay, []],
  ['OpenDashboard', {}, []],
  ['tokenUpdate', { cardNetwork: 'VISA' }, []],
  ['LiteFdSummary', {}, []],
  ['FamilyLocationMisMatch', {}, []],
  ['AccountAggregator', { screen: 'AccountAggregatorLinking' }, []],
  ['TokenNavigator', { screen: 'tokenUpdate', params: { cardNetwork: 'VISA' } }, []],
  ['TokenNavigator', { state: { routes: [{ name: 'tokenUpdate' }] } }, [['TokenNavigator', {}]]],
  [
    'PrimaryControls',
    { autoCopyCardDetails: true, cardDetailsShow: true },
    [['PrimaryControls', { cardDetailsShow: true }]],
  ],
  [
    'CardControlsNavigator',
    { screen: 'MyControls', params: { returnScreen: 'Store' } },
    [['CardControlsNavigator', { screen: 'MyControls', params: { returnScreen: 'Store' } }]],
  ],
])(
  'opening a page from a push notification, banner or web page never pays, confirms, sends or copies anything (page %s, parameters %j)',
  (route, said, opens) => {
    redirectTo({ navigate, goBack: () => {}, currentRouteName: 'HomeScreen' }, 'SCREEN', route, said);
    const expected = opens.map(([name, params]) => [name, { calledFrom: 'PN', ...(params as object) }]);
    expect(navigate.mock.calls).toEqual(expected);
  },
);

// Here `params` is the complete expected object. Old names are translated, for example `cameFrom`
// to `calledFrom` and `ORDER_DETAILS_CATEGORY` to `kind`. 'PN' is filled in only if the message
// names no origin of its own, so `TripDetails` with `calledFrom: '412'` ends up with `tripId`
// alone. An interest rate passes here, though a deep link can't set it.
test.each<[route: string, said: Record<string, unknown>, params: Record<string, unknown>]>([
  ['TripDetails', { calledFrom: '412' }, { tripId: '412' }],
  ['TripDetails', {}, { calledFrom: 'PN' }],
  [
    'VoucherOrderDetails',
    { orderNo: '7', ORDER_DETAILS_CATEGORY: 'MobRechargePrePaid', comingFrom: 'BBPSEntry' },
    { calledFrom: 'PN', orderNo: '7', kind: 'MobRechargePrePaid', returnScreen: 'BBPSEntry' },
  ],
  ['VoucherOrderDetails', { BBPS_CATEGORY: 'SUBSCRIPTION' }, { calledFrom: 'PN', kind: 'SUBSCRIPTION' }],
  ['AadharPanNotLinked', { camefrom: 'statusScreen' }, { calledFrom: 'statusScreen' }],
  ['CibilOtp', { cameFrom: 'ALT_MOBILE' }, { calledFrom: 'ALT_MOBILE' }],
  ['FamilyInvite', { previousScreenName: 'FamilyConfirmDetails' }, { calledFrom: 'FamilyConfirmDetails' }],
  ['OpenClosedTicket', { ticketsCalledFrom: 'NewTrackCard' }, { calledFrom: 'NewTrackCard' }],
  ['PaymentScreen', { cameFrom: 'SelectFDScreen' }, { calledFrom: 'SelectFDScreen' }],
  ['IncreaseLimit', { PN: 'PN' }, { calledFrom: 'PN', PN: 'PN' }],
  ['SecuredOfferJourneyToBank', { fdInterestRate: '6.75' }, { calledFrom: 'PN', fdInterestRate: '6.75' }],
])(
  'push notifications and banners can pass parameters to a page, also with the old names of the parameters (page %s, parameters %j)',
  (route, said, params) => {
    redirectTo({ navigate, goBack: () => {}, currentRouteName: 'HomeScreen' }, 'SCREEN', route, said);
    expect(navigate.mock.calls).toEqual([[route, params]]);
  },
);

describe('push notifications for customers without a card', () => {
  const show = jest.spyOn(toast, 'show');
  // Forgets earlier toasts but not earlier calls of `navigate`, so after a second tap the result
  // contains the pages of both taps.
  const tap = (type: string, value: string) => {
    show.mockReset();
    // `false` means that the customer has no card. `null` would not be treated the same way.
    useRouterState.setState({ leadsHome: false });
    redirectTo({ navigate, goBack: () => {}, currentRouteName: 'CibilOtp' }, type, value);
    return navigate.mock.calls.map(([name]) => name);
  };

  // With a card, these redirections would open a page. Here there must be exactly one toast, so
  // that the tap doesn't seem to be ignored.
  test.each([
    ['SCREEN', 'StartLoanApplication'],
    ['SCREEN', 'RentDashboard'],
    ['SCREEN', 'FamilyInvite'],
    ['VYNSTORE', ''],
    ['VYNSTORE_VOUCHER', '41'],
    ['OFFER', ''],
  ])(
    'customers without a card can’t open card holders’ pages from a push notification, and see the reason (type %s, value "%s")',
    (type, value) => {
      expect(tap(type, value)).toEqual([]);
      expect(show.mock.calls).toEqual([[expect.stringContaining('card holders'), 'long']]);
    },
  );

  // `StartVideoKyc` is blocked for deep links but must open from a push notification, because it
  // is a step towards the card.
  test.each([
    ['SCREEN', 'StartVideoKyc', 'StartVideoKyc'],
    ['SCREEN', 'FDSelection', 'FDSelection'],
    ['SCREEN', 'ConfirmAmount', 'ConfirmAmount'],
    ['NEED_HELP', '', 'CustomerSupport'],
  ])(
    'customers without a card can open the card application, repayment and support from a push notification (type %s, value "%s", page %s)',
    (type, value, page) => {
      expect(tap(type, value)).toEqual([page]);
    },
  );

  test.each([
    ['StartVideoKyc', 'webSession', 0],
    ['CustomerSupport', 'webSession', 0],
    ['StatusScreen', 'code', 0],
    ['CustomerSupport', 'code', 1],
  ] as const)(
    'a push notification doesn’t open a page that would interrupt the customer’s current task (page %s, task "%s", opened pages: %i)',
    (name, task, pages) => {
      // The block lasts as long as this component is mounted, so leaving the screen ends the task.
      const { navigation } = renderScreen(() => {
        useInterruptionBlock(task);
        return null;
      });
      setRoutePaths(routePaths);
      expect(tap('SCREEN', name)).toHaveLength(pages);
      // One tap has either opened the page or shown a toast: with `pages` 0 there is one toast,
      // with `pages` 1 none.
      expect(show).toHaveBeenCalledTimes(1 - pages);
      act(() => navigation.goBack());
      // The count includes the first tap. A page that was blocked goes from 0 to 1, and one that
      // was allowed goes from 1 to 2.
      expect(tap('SCREEN', name)).toHaveLength(pages + 1);
    },
  );

  test.each(['ErrorScreen', 'OnboardingProcessing'])(
    'on the waiting page %s, a push notification reloads the account, because the next step may be available',
    (name) => {
      const dispatch = jest.fn();
      new NavigationService().setTopLevelNavigator({
        dispatch,
        // `index: 1` makes the waiting page the open one, on top of `StatusScreen`.
        getRootState: () => ({ index: 1, routes: [{ name: 'StatusScreen' }, { name }] }) as NavigationState,
      });
      // The reload goes through `dispatch` of the top-level navigator, so `navigate` isn't called.
      // `OFFER` would otherwise show the toast for card holders' pages.
      expect(tap('OFFER', '')).toEqual([]);
      expect(dispatch.mock.calls[0][0].payload.name).toBe('StatusScreen');
      expect(show).not.toHaveBeenCalled();
      // All instances of `NavigationService` share the navigator, so this fake one would otherwise
      // stay in place for later tests.
      new NavigationService().setTopLevelNavigator(null);
    },
  );
});

// For types other than `SCREEN`, `redirectFromLink` replaces the link's parameters with an empty
// object, so the id can come only from the value, 412.
test('if a deep link to a transaction contains a second transaction id, the app ignores the second id', () => {
  expect(follow('TRANSACTION', '412', { transactionId: '7' })).toEqual([
    ['TransactionsDetails', { transactionId: '412' }],
  ]);
});

test('a deep link can’t open a navigator whose first page is blocked for deep links', () => {
  const page: ScreenLoader = async () => ({ default: () => null });
  // The order of the screens matters: `CurrencyList` comes first, so opening `VynTripNavigator` by
  // its name would show a blocked page.
  const table = {
    VynTripNavigator: { screens: { CurrencyList: noDeepLink(page), MyTrips: page } },
    UPI: noDeepLink({ screens: { OpenDashboard: { screens: { QRCodeScan: page } } } }),
  } satisfies FeatureRoutes;
  // `MyTrips` keeps its own empty rule, so a link can still open it directly but pass no
  // parameters. A block on a whole navigator, as for `UPI`, reaches the pages at every depth below
  // it.
  expect(linkRulesOf(Object.entries(table))).toEqual({
    VynTripNavigator: 'never',
    CurrencyList: 'never',
    MyTrips: {},
    UPI: 'never',
    OpenDashboard: 'never',
    QRCodeScan: 'never',
  });
});
