import { authSession } from '../../../core/session/authSession';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { secureStore } from '../../../platform/secureStore';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { VynAuth } from './VynAuth';

const tokens = () => SecuredStore.get<{ authToken: string; fingerPrintPin: string | null }>('TOKEN_OBJECT');

test('`VynAuth` can log the customer in with a fingerprint instead of the PIN', async () => {
  await signInAs('vikram');
  const session = authSession.sessionId;
  const auth = await new VynAuth().init();
  expect((await auth.getAuthMethods()).authMethods).toEqual(['PIN', 'FINGERPRINT']);
  await Promise.all([auth.startLogin('FINGERPRINT'), new VynAuth().startLogin('FINGERPRINT')]);
  expect(requests('logIn')).toHaveLength(1);
  expect(authSession.sessionId).not.toBe(session);

  await auth.init();
  auth.setSecret('2580');
  await auth.startLogin('PIN');
  expect((await tokens())?.fingerPrintPin).toBeNull();
  await auth.init();
  expect((await auth.getAuthMethods()).authMethods).toEqual(['PIN']);
  auth.reset();
});

test.each([
  [401, 'WRONG_CODE'],
  [423, 'ATTEMPT_EXCEEDED'],
  [428, 'REQUIRE_SIM_BINDING'],
  [500, 'UNKNOWN'],
])('if the backend refuses a login with status %i, the error code is %s', async (status, errorCode) => {
  await signInAs('asha');
  const auth = await new VynAuth().init();
  mockNextResponse({ key: 'logIn', status });
  await expect(auth.startLogin('PIN')).rejects.toMatchObject({ service: 'VynAuth', data: { errorCode } });
});

test('if a connection error makes the phone send a login request twice, the login still succeeds', async () => {
  await signInAs('asha');
  const auth = await new VynAuth().init();
  auth.setSecret('2580');
  mockNextResponse({ key: 'authorize', isRepeated: true });
  await auth.startLogin('PIN');

  mockNextResponse({ key: 'authorize', status: 401, times: 2 });
  await expect(auth.startLogin('PIN')).rejects.toThrow();
  expect(requests('logIn')).toHaveLength(4);
});

test('if the phone’s storage is full, `VynAuth` sends no login request and keeps the stored tokens', async () => {
  await signInAs('vikram');
  const before = await tokens();
  const auth = await new VynAuth().init();
  auth.setSecret('2580');
  const write = jest.spyOn(secureStore, 'setString').mockRejectedValue(new Error('No space left'));
  await expect(auth.startLogin('PIN')).rejects.toMatchObject({ data: { errorCode: 'PHONE_FULL' } });
  write.mockRestore();
  expect(requests('logIn')).toHaveLength(0);

  // The stored secret for biometrics must not be replaced by the PIN.
  mockNextResponse({ key: 'logIn', status: 500 });
  await expect(auth.startLogin('PIN')).rejects.toThrow();
  expect(await tokens()).toEqual(before);
});

test('if the customer enters a wrong app PIN to confirm their identity, they stay logged in', async () => {
  await signInAs('asha');
  const auth = await new VynAuth().init();
  auth.setSecret('1111');
  expect(await auth.startInAppLogin('PIN')).toMatchObject({ status: 401 });
  expect(await auth.startInAppLogin('PIN', { secret: '2580' })).toMatchObject({ status: 200 });
});

test('after a new fingerprint was added to the phone, the customer can’t approve a purchase with biometrics', async () => {
  const prompt = { title: 'Verify your purchase', cancelButton: 'Use app PIN' };
  await VynAuth.triggerBiometric(prompt);
  phone.fingerChanges++;
  await expect(VynAuth.triggerBiometric(prompt)).rejects.toMatchObject({ kind: 'changed' });
});

test('if no PIN is stored on the phone, `getAuthMethods` returns an error and no login methods', async () => {
  const { error, authMethods } = await (await new VynAuth().init()).getAuthMethods();
  expect(authMethods).toEqual([]);
  expect(error).toMatchObject({ name: 'UnknownValue', message: expect.stringContaining('null') });
});
