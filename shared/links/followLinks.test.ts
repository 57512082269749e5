import { setRoutePaths } from '../../core/navigation/navigate';
import { endSession } from '../../core/session/endSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { os } from '../../platform/os';
import { phone, signInAs } from '../../sandbox/testing';
import { listenForLinks } from './arrivingLinks';
import { deeplinkNavigator } from './deeplinkNavigator';
import { followLinks } from './followLinks';

const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
const offer =
  'https://link.quorvel.example/?link=https%3A%2F%2Flink.quorvel.example%2F%3Flink%3Dhttps%3A%2F%2Fwww.quorvel.example%3Fpage%3DOffers%26redirectType%3DSCREEN%26redirectValue%3DOffers';

const navigate = jest.fn();
const opened = () => navigate.mock.calls.map(([name]) => name);
const home = { navigate, goBack: () => {}, currentRouteName: 'HomeScreen' };
let stop: () => void;

/** The app starts, by a link or without one. */
async function startApp(launchUrl: string | null = null) {
  phone.launchUrl = launchUrl;
  stop = listenForLinks();
  await settle();
}

beforeEach(() => {
  setRoutePaths({ Offers: ['Offers'] });
  navigate.mockReset();
});
afterEach(() => stop());

test.each([
  ['of our own', 'quorvel://app/bill', 'QuorvelStatement'],
  ['to an offer', offer, 'Offers'],
])('a link %s is followed at the start, after the sign-in and while the app runs', async (_, url, route) => {
  await startApp(url);
  // The launch screen keeps it for the home tab.
  if (url === offer) GLOBAL_DATA.dynamicLink = new URL(offer).searchParams.get('link');
  await signInAs('asha');
  followLinks(home)();
  expect(opened()).toEqual([route]);

  await phone.send('link', { url });
  const leave = followLinks(home);
  expect(opened()).toEqual([route, route]);
  await phone.send('link', { url });
  leave();
  expect(opened()).toEqual([route, route, route]);
});

test('over the pages of a new sign-in no link opens anything before its end', async () => {
  await startApp();
  await signInAs('asha');
  const leave = followLinks(home);
  endSession();
  await phone.send('link', { url: offer });
  await phone.send('link', { url: 'upi://pay?pa=shop@bank' });
  await phone.send('link', { url: 'quorvel://app/bill' });
  expect(opened()).toEqual([]);
  leave();

  await signInAs('asha');
  followLinks(home)();
  expect(opened()).toEqual(['Offers', 'QuorvelStatement']);
});

test('other links open nothing', async () => {
  await startApp('quorvel://bill');
  await signInAs('asha');
  const leave = followLinks(home);
  for (const url of ['quorvel://mainactivity', 'quorvel://app/profile', 'https://link.quorvel.example/?x=1'])
    await phone.send('link', { url });
  leave();
  expect(opened()).toEqual([]);
});

test('short links name a screen by their last piece', () => {
  const link = 'https://link.quorvel.example/txns';
  expect([link, `${link}?a=1`, `${link}#top`, 'x/TXNS', 'x/constructor'].map(deeplinkNavigator)).toEqual([
    'Analysis',
    '',
    'Analysis',
    '',
    '',
  ]);
  os.name = 'ios';
  expect(deeplinkNavigator(`${link}#top`)).toBe('');
  expect(deeplinkNavigator('x/track')).toBe('TrackCard');
  GLOBAL_DATA.newDeliveryDetails = { trackingActiveV2: true };
  expect(deeplinkNavigator('x/track')).toBe('NewTrackCard');
});
