import { authSession } from '../../../core/session/authSession';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { secureStore } from '../../../platform/secureStore';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { VynAuth } from './VynAuth';

const tokens = () => SecuredStore.get<{ authToken: string; fingerPrintPin: string | null }>('TOKEN_OBJECT');

test('a confirmation signs in anew, once, and the next one follows on it', async () => {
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
])('a login refused with %i tells the caller %s', async (status, errorCode) => {
  await signInAs('asha');
  const auth = await new VynAuth().init();
  mockNextResponse({ key: 'logIn', status });
  await expect(auth.startLogin('PIN')).rejects.toMatchObject({ service: 'VynAuth', data: { errorCode } });
});

test('a confirmation whose response got lost needs no second PIN', async () => {
  await signInAs('asha');
  const auth = await new VynAuth().init();
  auth.setSecret('2580');
  mockNextResponse({ key: 'authorize', isRepeated: true });
  await auth.startLogin('PIN');

  mockNextResponse({ key: 'authorize', status: 401, times: 2 });
  await expect(auth.startLogin('PIN')).rejects.toThrow();
  expect(requests('logIn')).toHaveLength(4);
});

test('a full phone sends nothing, and keeps what it signs in with', async () => {
  await signInAs('vikram');
  const before = await tokens();
  const auth = await new VynAuth().init();
  auth.setSecret('2580');
  const write = jest.spyOn(secureStore, 'setString').mockRejectedValue(new Error('No space left'));
  await expect(auth.startLogin('PIN')).rejects.toMatchObject({ data: { errorCode: 'PHONE_FULL' } });
  write.mockRestore();
  expect(requests('logIn')).toHaveLength(0);

  // The secret of the biometrics, not the PIN, is written once more.
  mockNextResponse({ key: 'logIn', status: 500 });
  await expect(auth.startLogin('PIN')).rejects.toThrow();
  expect(await tokens()).toEqual(before);
});

test('within the session a wrong PIN is an answer, and what the caller adds wins', async () => {
  await signInAs('asha');
  const auth = await new VynAuth().init();
  auth.setSecret('1111');
  expect(await auth.startInAppLogin('PIN')).toMatchObject({ status: 401 });
  expect(await auth.startInAppLogin('PIN', { secret: '2580' })).toMatchObject({ status: 200 });
});

test('a finger that somebody has added to the phone confirms nothing', async () => {
  const prompt = { title: 'Verify your purchase', cancelButton: 'Use app PIN' };
  await VynAuth.triggerBiometric(prompt);
  phone.fingerChanges++;
  await expect(VynAuth.triggerBiometric(prompt)).rejects.toMatchObject({ kind: 'changed' });
});

test('a phone without a PIN offers no way to confirm', async () => {
  const { error, authMethods } = await (await new VynAuth().init()).getAuthMethods();
  expect(authMethods).toEqual([]);
  expect(error).toMatchObject({ name: 'UnknownValue', message: expect.stringContaining('null') });
});
