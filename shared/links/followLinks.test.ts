/*
 * Tests deep links from their arrival on the phone to the page they open. `listenForLinks` runs
 * from the start of the app and keeps a link until `followLinks` subscribes the home tab, so the
 * tests vary when a link arrives relative to the login and to that subscription. The `navigate`
 * mock records the opened pages in order. A separate test covers the lookup of short links in
 * `deeplinkNavigator`.
 */
import { act, waitFor } from '@testing-library/react-native';
import { setLinkRules } from '../../core/navigation/linkParams';
import { NavigationService } from '../../core/navigation/NavigationService';
import { setRoutePaths } from '../../core/navigation/navigate';
import { endSession } from '../../core/session/endSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { dynamicLinks } from '../../platform/dynamicLinks';
import { os } from '../../platform/os';
import { phone, signInAs } from '../../sandbox/testing';
import { useInterruptionBlock } from '../../ui/interruptionBlock';
import { renderScreen } from '../../ui/testing/renderScreen';
import { useRouterState } from '../launch/router/useRouterState';
import { listenForLinks } from './arrivingLinks';
import { deeplinkNavigator } from './deeplinkNavigator';
import { followLinks } from './followLinks';

const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
/**
 * One link nested in the `link` parameter of another. The inner link is percent-encoded, so its
 * `redirectType` and `redirectValue` aren't read as parameters of the outer one.
 */
const offer =
  'https://link.quorvel.example/?link=https%3A%2F%2Flink.quorvel.example%2F%3Flink%3Dhttps%3A%2F%2Fwww.quorvel.example%3Fpage%3DOffers%26redirectType%3DSCREEN%26redirectValue%3DOffers';

const navigate = jest.fn();
const opened = () => navigate.mock.calls.map(([name]) => name);
const home = { navigate, goBack: () => {}, currentRouteName: 'HomeScreen' };
let stop: () => void;

/** Starts the app. If `launchUrl` is given, this deep link starts the app. */
async function startApp(launchUrl: string | null = null) {
  // Must be set before `listenForLinks`, which asks for the launch link immediately. The wait
  // afterwards lets that answer arrive before the test continues.
  phone.launchUrl = launchUrl;
  stop = listenForLinks();
  await settle();
}

beforeEach(() => {
  setRoutePaths({ Offers: ['Offers'] });
  navigate.mockReset();
});
// Removes the listeners of the test, which would otherwise also receive the links of the next one.
afterEach(() => stop());

test.each([
  ['with the app’s own scheme', 'quorvel://app/bill', 'QuorvelStatement'],
  ['to an offer', offer, 'Offers'],
  ['from a bill reminder', 'https://link.quorvel.example/repay', 'ConfirmAmount'],
  ['to the bill on our link host', 'https://link.quorvel.example/bill', 'QuorvelStatement'],
])(
  'a deep link %s opens its page, whether the link starts the app or arrives while the app is running',
  async (_, url, route) => {
    await startApp(url);
    // Stores the dynamic link for the home tab, as the launch screen does.
    GLOBAL_DATA.dynamicLink = (await dynamicLinks.initial())?.url ?? null;
    await signInAs('asha');
    // Subscribes and unsubscribes at once, so a waiting link has to open during the subscription
    // itself.
    followLinks(home)();
    expect(opened()).toEqual([route]);

    // Arrives while the home tab isn't subscribed, so it's stored and opens at the next
    // `followLinks`. The link sent after that opens immediately. The list grows by one page each
    // time, so no link opens twice.
    await phone.send('link', { url });
    const leave = followLinks(home);
    expect(opened()).toEqual([route, route]);
    await phone.send('link', { url });
    leave();
    expect(opened()).toEqual([route, route, route]);
  },
);

test('deep links that arrive while the customer is logged out open after the next login', async () => {
  await startApp();
  await signInAs('asha');
  const leave = followLinks(home);
  endSession();
  // The offer is stored in `GLOBAL_DATA.dynamicLink`, apart from the other two. Those share
  // `waitingLink`, which holds one link, so the bill link replaces the payment link and two pages
  // open after the login.
  await phone.send('link', { url: offer });
  await phone.send('link', { url: 'upi://pay?pa=shop@bank' });
  await phone.send('link', { url: 'quorvel://app/bill' });
  expect(opened()).toEqual([]);
  leave();

  await signInAs('asha');
  followLinks(home)();
  expect(opened()).toEqual(['Offers', 'QuorvelStatement']);
});

test.each([
  ['applies for the card', () => useRouterState.setState({ leadsHome: false })],
  [
    'uses UPI only',
    () => {
      GLOBAL_DATA.skipToUpi = 'APPROVED';
    },
  ],
])(
  'a deep link can’t open pages for card holders if the customer has no card (the customer %s)',
  async (_, become) => {
    await startApp();
    await signInAs('asha');
    become();
    const leave = followLinks(home);
    // Contains no `redirectType`, so its page is found by the last part, "store". Together with
    // the other two URLs, this covers the app's own scheme, a redirect with parameters and a short
    // link.
    const toStore = `https://link.quorvel.example/?link=${encodeURIComponent('https://link.quorvel.example/store')}`;
    for (const url of ['quorvel://app/bill', offer, toStore]) await phone.send('link', { url });
    leave();
    expect(opened()).toEqual([]);
  },
);

test('a UPI payment link doesn’t interrupt an applicant’s video KYC call', async () => {
  const open = jest.spyOn(NavigationService.prototype, 'navigate').mockImplementation(() => {});
  await startApp();
  await signInAs('asha');
  setLinkRules({}, ['UPIPayment']);
  useRouterState.setState({ leadsHome: false });
  // The block is held by a mounted screen, so going back from that screen ends it.
  const { navigation } = renderScreen(() => {
    useInterruptionBlock('webSession');
    return null;
  });
  // No home tab is subscribed, but the customer is logged in, so `listenForLinks` passes the
  // payment link straight to `handleIntentUrl`.
  await phone.send('link', { url: 'upi://pay?pa=shop@bank' });
  // Without this wait, the check could pass simply because the page hasn't had time to open.
  await settle();
  expect(open).not.toHaveBeenCalled();
  act(() => navigation.goBack());
  await phone.send('link', { url: 'upi://pay?pa=shop@bank' });
  await waitFor(() => expect(open).toHaveBeenCalledWith('UPIPayment'));
});

test('deep links with an unknown URL open nothing', async () => {
  // "bill" is a known short link, but the part "app" is missing from this URL, so it must not open
  // the bill.
  await startApp('quorvel://bill');
  await signInAs('asha');
  const leave = followLinks(home);
  // "profile" isn't a key of the route table, whose key is "prof".
  for (const url of ['quorvel://mainactivity', 'quorvel://app/profile', 'https://link.quorvel.example/?x=1'])
    await phone.send('link', { url });
  leave();
  expect(opened()).toEqual([]);
});

test('`deeplinkNavigator` finds the page by the last part of a short link, such as "txns"', () => {
  const link = 'https://link.quorvel.example/txns';
  // A query stays part of the key, so "txns?a=1" is unknown, while "#top" is cut off on Android.
  // Keys are case-sensitive, and "constructor" finds nothing because the routes are in a `Map`,
  // not in a plain object with inherited properties.
  expect([link, `${link}?a=1`, `${link}#top`, 'x/TXNS', 'x/constructor'].map(deeplinkNavigator)).toEqual([
    'Analysis',
    '',
    'Analysis',
    '',
    '',
  ]);
  // On iOS the fragment isn't cut off, so the key is "txns#top" and matches no route.
  os.name = 'ios';
  expect(deeplinkNavigator(`${link}#top`)).toBe('');
  expect(deeplinkNavigator('x/track')).toBe('TrackCard');
  GLOBAL_DATA.newDeliveryDetails = { trackingActiveV2: true };
  expect(deeplinkNavigator('x/track')).toBe('NewTrackCard');
});
