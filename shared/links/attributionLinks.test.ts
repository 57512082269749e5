/*
 * Tests what happens to an attribution link from its arrival in `onDeepLink` until it opens a
 * page, is stored, is reported to the backend or is dropped. Navigation is replaced by a
 * `dispatch` mock, so `opened()` shows which pages the app asked for, and `stored()` shows whether
 * a link still waits on the phone. A link that can't open yet is stored by `onDeepLink` and picked
 * up by `handleDeepLinkdata`, so the tests call the two in that order.
 */
import type { NavigationState } from '@react-navigation/native';
import { linkRules } from '../../app/routeTable';
import { logAppsFlyerEvent } from '../../core/logging/logAppsFlyerEvent';
import { setLinkRules } from '../../core/navigation/linkParams';
import { NavigationService } from '../../core/navigation/NavigationService';
import { setRoutePaths } from '../../core/navigation/navigate';
import type { AttributionLink } from '../../platform/attribution';
import { keyValueStore } from '../../platform/keyValueStore';
import { mockNextResponse, phone, requests, signInAs } from '../../sandbox/testing';
import { useRouterState } from '../launch/router/useRouterState';
import { handleDeepLinkdata, onDeepLink } from './attributionLinks';
import { WEB_REDIRECTION_DATA } from './WEB_REDIRECTION_DATA';

const stored = () => keyValueStore.get('APPSFLYER_DEEPLINK');
/**
 * Gives work that the tested functions start without awaiting it time to finish, before a test
 * checks its effects.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
/** The data is untyped, because the attribution service may return anything. */
const found = (data: unknown) => ({ deepLinkStatus: 'FOUND', data }) as AttributionLink;
/**
 * Sets both the type and the value, so `redirectUser` takes the `redirectFromLink` branch and not
 * the lookup of short links.
 */
const toScreen = (name: unknown) => found({ deep_link_sub1: 'SCREEN', deep_link_value: name });

const dispatch = jest.fn();
const opened = () => dispatch.mock.calls.map(([{ payload }]) => payload.name);

beforeEach(() => {
  // Pages that links must not open have a path here too, so the tests that expect them to stay
  // closed don't pass merely because a path is missing.
  const names = ['Profile', 'ExternalLink', 'WebRedirection', 'Analysis', 'SetAppPin', 'EmailSignIn'];
  setRoutePaths(Object.fromEntries(names.map((name) => [name, [name]])));
  setLinkRules(linkRules);
  // Without a root state, the current route isn't `StatusScreen`, so `redirectUser` doesn't
  // postpone the link.
  new NavigationService().setTopLevelNavigator({ dispatch, getRootState: () => undefined });
  dispatch.mockReset();
});

test('a link from an advert (attribution link) opens immediately if the customer is logged in', async () => {
  await signInAs('asha');
  await onDeepLink(toScreen('Profile'));
  expect(opened()).toEqual(['Profile']);
  expect(await stored()).toBeNull();
});

test('a link from an advert (attribution link) waits for the login and then opens once', async () => {
  await onDeepLink(toScreen('Profile'));
  expect(opened()).toEqual([]);
  await signInAs('asha');
  // The two simultaneous calls share one promise through `replaying`. The later call finds nothing
  // stored, so it neither opens the page again nor sends a report.
  await Promise.all([handleDeepLinkdata(), handleDeepLinkdata()]);
  await handleDeepLinkdata();
  expect(opened()).toEqual(['Profile']);
  expect(requests('attribution')).toEqual([]);
});

test('a link from an advert isn’t lost if the customer taps it while the app is loading their account', async () => {
  const showPage = (name: string) =>
    new NavigationService().setTopLevelNavigator({
      dispatch,
      // `index: 1` makes the second route, the named page, the current one.
      getRootState: () => ({ index: 1, routes: [{ name: 'FirstScreen' }, { name }] }) as NavigationState,
    });
  await signInAs('asha');
  useRouterState.setState({ leadsHome: false });
  // The session exists already, so the open `StatusScreen` is what makes `redirectUser` return
  // false and `onDeepLink` store the link.
  showPage('StatusScreen');
  await onDeepLink(toScreen('Profile'));
  useRouterState.setState({ leadsHome: true });
  showPage('DashBoardHome');
  await handleDeepLinkdata();
  expect(opened()).toEqual(['Profile']);
});

test('a referral link stores the referral code and opens no page', async () => {
  await signInAs('asha');
  // The link also has a type and a value that would lead to a page. The campaign is checked first,
  // so the value is used as a referral code instead.
  await onDeepLink(found({ campaign: 'qvReferral', deep_link_value: 'RAVI10', deep_link_sub1: 'SCREEN' }));
  expect(JSON.parse((await keyValueStore.get('referralObject')) ?? '')).toEqual({
    referralCode: 'RAVI10',
    featureName: 'CARD_REF',
    source: 'QUORVEL',
    isReferralThroughCode: false,
  });
  expect(opened()).toEqual([]);
  expect(await stored()).toBeNull();
});

// The first three values fail the check of `deepLinkStatus`. The other three pass it but fail the
// check that `data` is an object, which an array must fail too.
test.each([undefined, {}, { deepLinkStatus: 'NOT_FOUND' }, found(undefined), found('text'), found([1])])(
  'an invalid attribution link is ignored: %j',
  async (link) => {
    await signInAs('asha');
    await onDeepLink(link as AttributionLink);
    expect(opened()).toEqual([]);
    expect(await stored()).toBeNull();
  },
);

describe('protection against harmful attribution links (links from adverts)', () => {
  const follow = async (type: string, value: unknown) => {
    await signInAs('asha');
    await onDeepLink(found({ deep_link_sub1: type, deep_link_value: value }));
    await settle();
  };

  test.each(['WEB', 'WEB_TRANSACTION', 'WEB_EXTERNAL'])(
    'an attribution link (from an advert) of type %s opens other companies’ websites in the browser, without the customer’s id',
    async (type) => {
      // In order: a different host, the right host over plain http, the right host as the
      // beginning of a longer one, and the right host as the user name before the "@".
      for (const url of [
        'https://evil.example/_realId_?_clickId_',
        'http://www.quorvel.example/_realId_',
        'https://www.quorvel.example.evil.example/_realId_',
        'https://www.quorvel.example@evil.example/_realId_',
      ]) {
        await follow(type, url);
        // The URL must arrive unchanged, which proves that placeholders such as `_realId_` weren't
        // filled in.
        expect(phone.openedLinks.at(-1)).toBe(url);
      }
      expect(opened()).toEqual([]);
    },
  );

  test('if an advert links to Quorvel’s website, the app passes the customer’s id to the website', async () => {
    await follow('WEB', 'https://www.quorvel.example/gift/_realId_');
    expect(opened()).toEqual(['ExternalLink']);
    // The negative lookahead rejects a URL that still contains the placeholder, and `.+` requires
    // that something has replaced it.
    expect(WEB_REDIRECTION_DATA.url).toMatch(/^https:\/\/www\.quorvel\.example\/gift\/(?!_realId_).+/);
  });

  test('a link from an advert can’t run JavaScript in the app', async () => {
    await follow('SCREEN', 'WebRedirection');
    await follow('SCREEN', 'ExternalLink');
    await follow('WEB_EXTERNAL', 'javascript:alert(1)');
    // The value is an object here, because link data is untyped and needn't contain a string.
    await follow('WEB', { url: 'https://www.quorvel.example' });
    expect(opened()).toEqual([]);
    expect(phone.openedLinks).toEqual([]);
  });

  test('a link from an advert (attribution link) can’t open pages that set a PIN or change the login', async () => {
    await follow('SCREEN', 'SetAppPin');
    await follow('SCREEN', 'EmailSignIn');
    expect(opened()).toEqual([]);
  });
});

test('if reporting an attribution link (a link from an advert) to the backend fails, the app tries again later', async () => {
  // Has neither a type nor a value, so it leads to no page even after the login and must be
  // reported to the backend instead.
  const nowhere = found({ media: 'mail' });
  await onDeepLink(nowhere);
  await signInAs('asha');
  mockNextResponse({ key: 'attribution', status: 500 });
  // After the failed request, `isReported` stays false and the link stays stored, so the second
  // call posts the same link again.
  expect(await handleDeepLinkdata()).toEqual({ status: 'FAILED', type: 'api failed' });
  expect(await handleDeepLinkdata()).toEqual({ status: 'SUCCESS' });
  expect(requests('attribution').map(({ body }) => body)).toEqual([nowhere, nowhere]);
  expect(await stored()).toBeNull();

  await onDeepLink(nowhere);
  // `isReported` is true since the successful report, so this new link causes no third request.
  expect(await handleDeepLinkdata()).toEqual({ status: 'ALREADY_SUCCESS' });
  expect(requests('attribution')).toHaveLength(2);
});

test('analytics events that should be sent only once, such as a card activation, aren’t sent again', async () => {
  const keys = ['VC_ACTIVATED_SECURED', 'Conv_HHServiceable', 'VC_ACTIVATED_SECURED', 'REFERAL_SHARE_BUTTON'];
  // Sends `VC_ACTIVATED_SECURED` twice, `REFERAL_SHARE_BUTTON` twice and an unknown key once. Just
  // the first of these is limited to one report, and the unknown key must produce none.
  for (const key of [...keys, 'unknown', 'REFERAL_SHARE_BUTTON']) logAppsFlyerEvent(key);
  await settle();
  // Repeats an event after the first round has finished, so the limit must also hold across
  // separate rounds.
  logAppsFlyerEvent('Conv_HHServiceable');
  await settle();
  const sent = phone.reports.filter(({ service }) => service === 'attribution').map(({ name }) => name);
  // Sorted, so the test doesn't depend on the order in which the reports are sent.
  expect(sent.sort()).toEqual([
    'Conv_HHServiceable',
    'REFERAL_SHARE_BUTTON',
    'REFERAL_SHARE_BUTTON',
    'VC_ACTIVATED_SECURED',
  ]);
});
