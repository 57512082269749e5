/*
 * Checks which page `findWayIn` returns for the data stored on a simulated phone. Most tests write
 * tokens, a login method or a phone setting first and then compare the page together with its
 * parameters. The tests at the end make the secure storage fail, to cover the waiting and the
 * fallback.
 */
import { sleep } from '../../../core/helpers/sleep';
import { authSession } from '../../../core/session/authSession';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { keyValueStore } from '../../../platform/keyValueStore';
import { os } from '../../../platform/os';
import { secureStore } from '../../../platform/secureStore';
import { phone } from '../../../sandbox/testing';
import { findWayIn } from './findWayIn';

const withBiometrics = { authToken: 'token', fingerPrintPin: 'secret' };
const withPin = { authToken: 'token', fingerPrintPin: null };
const pinPage = ['AppPinLogin', { fingerPrintEnabled: false }];

// The columns are the case, the expected page, the stored tokens and the stored login method. A
// token that is null still leads to the PIN page, because `findWayIn` checks whether the key
// exists, not its value.
test.each([
  ['a new phone', ['WelcomeScreens'], undefined, undefined],
  ['stored data without a token', ['WelcomeScreens'], {}, '1'],
  ['a token that is null', pinPage, { authToken: null }, '1'],
  ['a PIN without biometrics', pinPage, withPin, '1'],
  ['biometrics', ['FingerPrintLogin'], withBiometrics, '2'],
  ['biometrics without a stored secret', pinPage, withPin, '2'],
  ['a sign-up that stopped before the PIN', ['MobileNumber'], withPin, undefined],
  ['a stored login method with the wrong data type', ['MobileNumber'], withBiometrics, 2],
])('for %s, the launch screen opens %j', async (_, way, tokens, pinSet) => {
  // Undefined leaves the key unwritten, while the empty object is stored and covers tokens without
  // `authToken`.
  if (tokens) await SecuredStore.set('TOKEN_OBJECT', tokens);
  if (pinSet) await SecuredStore.set('APP_PIN_SET', pinSet);
  expect(await findWayIn(null)).toEqual(way);
});

test('the app doesn’t use biometrics on Android versions below 6', async () => {
  phone.release = '3';
  await SecuredStore.set('TOKEN_OBJECT', withBiometrics);
  await SecuredStore.set('APP_PIN_SET', '2');
  expect(await findWayIn(null)).toEqual(pinPage);
});

test('the login method that an older app version has stored is moved to the secure storage', async () => {
  await SecuredStore.set('TOKEN_OBJECT', withPin);
  await keyValueStore.set('APP_PIN_SET', '1');
  expect(await findWayIn(null)).toEqual(pinPage);
  expect(await SecuredStore.get('APP_PIN_SET')).toBe('1');
});

test.each([
  ['QuorvelLite', ['LiteWelcome', { type: 'QVL' }]],
  ['QuorvelLiteNoFd', ['LiteWelcome', { type: 'QVL_NO_FD' }]],
  ['QuorvelFamily', ['FamilyWelcome']],
  ['SomethingElse', ['WelcomeScreens']],
])('a link to %s opens the welcome page of this card product', async (product, way) => {
  // No tokens are stored here, so the product alone decides. An unknown product gets the general
  // welcome page.
  expect(await findWayIn(product)).toEqual(way);
});

test('without an installation id, the launch screen opens the error page', async () => {
  // Here the id is missing without an error. If reading it throws, `findWayIn` returns the mobile
  // number page instead.
  phone.installationId = null;
  expect(await findWayIn(null)).toEqual(['ErrorScreen']);
});

test('if the iPhone is locked when the app starts, the app reads the login data after the customer has unlocked the phone', async () => {
  os.name = 'ios';
  await SecuredStore.set('iosInstanceId', 'first-id');
  await SecuredStore.set('TOKEN_OBJECT', withPin);
  await SecuredStore.set('APP_PIN_SET', '1');
  phone.appState = 'background';
  const refuse = jest
    .spyOn(secureStore, 'exists')
    .mockRejectedValue(new Error('User interaction is not allowed'));
  const opened = jest.fn();
  // Not awaited, because the promise must stay pending while the storage refuses to answer.
  findWayIn(null).then(opened);
  await sleep(20);
  expect(opened).not.toHaveBeenCalled();

  // The storage must work again before the app becomes active, so that the reads that follow the
  // event succeed.
  refuse.mockRestore();
  phone.appState = 'active';
  await phone.send('appState', 'active');
  // On iPhones, `findWayIn` sleeps for 1000 ms before it checks the PIN status, which leaves 100
  // ms for the rest.
  await sleep(1100);
  expect(opened).toHaveBeenCalledWith(pinPage);
  expect(authSession.instanceId).toBe('first-id');
});

test('if an iPhone can’t store its installation id, the app starts with the mobile number page', async () => {
  os.name = 'ios';
  // The refusal lasts for the whole test, so a second attempt to store the id can't succeed
  // either.
  jest.spyOn(secureStore, 'setString').mockRejectedValue(new Error('full'));
  expect(await findWayIn(null)).toEqual(['MobileNumber']);
});
