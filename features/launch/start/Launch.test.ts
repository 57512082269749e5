/*
 * Tests which page `Launch` opens first, on a simulated phone with a simulated backend. The fake
 * navigation collects page names in `opened`, so a test can compare both the order and the number
 * of openings. `visit` returns before its work is done, which is why the tests poll with `waitFor`
 * instead of awaiting it.
 */
import { waitFor } from '@testing-library/react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { settings } from '../../../core/settings';
import { dynamicLinks } from '../../../platform/dynamicLinks';
import { keyValueStore } from '../../../platform/keyValueStore';
import { push } from '../../../platform/push';
import { phoneOf } from '../../../sandbox/phones';
import { fillPhone } from '../../../sandbox/signInApp';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { Launch } from './Launch';

let opened: string[];
const navigation: AppNavigation = {
  // Keeps only the page name and drops the parameters.
  navigate: (...[name]) => void opened.push(name),
  replace() {},
  goBack() {},
  currentRouteName: undefined,
};

beforeEach(async () => {
  opened = [];
  await fillPhone(phoneOf(personNamed('asha')));
});

test('when the app starts, the customer must enter the app PIN, even if they are still logged in', async () => {
  authSession.sessionId = 'old';
  new Launch(navigation).visit();
  await waitFor(() => expect(opened).toEqual(['AppPinLogin']));
  expect(authSession).toMatchObject({ sessionId: null, instanceId: 'installation-1' });
  expect(GLOBAL_DATA.fcmToken[0]).toBe('push-token-1');
});

test('if the phone returns a new push token only after the login, the app still sends the token to the backend', async () => {
  GLOBAL_DATA.fcmToken[0] = null;
  await keyValueStore.set('fcmToken', 'push-token-0');
  let answer = (_: string) => {};
  // Holds the phone's answer back until `answer` is called, so the test decides that it comes
  // after the login.
  jest.spyOn(push, 'getToken').mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  new Launch(navigation).visit();
  await waitFor(() => expect(GLOBAL_DATA.fcmToken[0]).toBe('push-token-0'));
  await signInAs('asha');
  answer('push-token-1');
  // The request goes out because 'push-token-1' differs from 'push-token-0' in memory. With equal
  // tokens, `registerAppWithFCM` returns before sending.
  await waitFor(() =>
    expect(requests('refreshDeviceToken').map(({ body }) => body)).toEqual([
      { androidFcmToken: 'push-token-1' },
    ]),
  );
});

test('while an app update is required, the update page opens again each time the customer returns to the launch screen', async () => {
  phone.storeUpdate = '2.0';
  mockNextResponse({ key: 'getUpdateType', status: 200, body: true });
  // Both calls need the same instance, because `checkForUpdate` keeps its result in a field that
  // `visit` reads later.
  const launch = new Launch(navigation);
  await launch.checkForUpdate();
  expect(opened).toEqual(['ForceUpdateScreen']);
  launch.visit();
  await waitFor(() => expect(opened).toEqual(['ForceUpdateScreen', 'ForceUpdateScreen']));
  expect(authSession.instanceId).toBe('installation-1');
});

// Each row misses one condition: the string 'TRUE' is not the boolean true, and status 500 is a
// failure even with the right body.
test.each([
  [200, 'TRUE'],
  [500, true],
])(
  'if the update check returns status %i and the body %p, the app doesn’t open the update page',
  async (status, body) => {
    phone.storeUpdate = '2.0';
    mockNextResponse({ key: 'getUpdateType', status, body });
    await new Launch(navigation).checkForUpdate();
    expect(opened).toEqual([]);
  },
);

test('if another page opens while the launch screen is loading, the login page doesn’t open on top of that page', async () => {
  // The second pair of brackets calls the returned function at once, before any of the pending
  // promises can open a page.
  new Launch(navigation).visit()();
  await waitFor(() => expect(authSession.instanceId).toBe('installation-1'));
  // The installation id is set before `findWayIn` has finished. The extra 20 ms give an unwanted
  // page time to appear in `opened`.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(opened).toEqual([]);
});

test('if the phone’s storage can’t be read, the launch screen opens the error page', async () => {
  // The failed read makes `registerAppWithFCM` throw. Its error handler opens the error page
  // first, and `isOver` then blocks the login page.
  jest.spyOn(keyValueStore, 'get').mockRejectedValueOnce(new Error('locked'));
  new Launch(navigation).visit();
  await waitFor(() => expect(opened).toEqual(['ErrorScreen']));
});

test.each([
  [`${settings.webUrl}/?zqvReferralCode=AB12&featureName=CARD_REF&source=wa`, 'AB12', null],
  [`${settings.webUrl}/?zqvReferralCode=AB12&featureName=OTHER`, undefined, null],
  [`${settings.webUrl}/?page=bill`, undefined, `${settings.webUrl}/?page=bill`],
])(
  'if the link %s starts the app, its card referral or target page is stored until the login',
  async (url, referralCode, dynamicLink) => {
    jest.spyOn(dynamicLinks, 'initial').mockResolvedValueOnce({ url });
    new Launch(navigation).visit();
    await waitFor(() => expect(opened).toEqual(['AppPinLogin']));
    const referral = await keyValueStore.get('referralObject');
    // In the second row, the link starts like an invitation but has another feature name. Neither
    // the code nor the link is stored.
    expect(referral === null ? undefined : JSON.parse(referral).referralCode).toBe(referralCode);
    expect(GLOBAL_DATA.dynamicLink).toBe(dynamicLink);
  },
);

test('for a new customer, a link to a card product opens the product’s welcome page', async () => {
  // Removes the login data from `beforeEach`, because `findWayIn` only looks at the product if no
  // token is stored.
  phone.reset();
  // The `link` parameter holds the web URL with `?product%3DQuorvelFamily`. It stays encoded, so
  // removing `productPrefix` leaves 'QuorvelFamily'.
  const url = `https://links.example/?link=${settings.webUrl}?product%3DQuorvelFamily`;
  jest.spyOn(dynamicLinks, 'initial').mockResolvedValueOnce({ url });
  new Launch(navigation).visit();
  await waitFor(() => expect(opened).toEqual(['FamilyWelcome']));
});
