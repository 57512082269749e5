/*
 * Checks that `SecuredStore` keeps JSON values and also handles secrets in the old storage. Some
 * tests write text directly to a platform storage, to create states that `SecuredStore.set` can't.
 */
import { olderSecureStore, secureStore } from '../../platform/secureStore';
import { SecuredStore } from './SecuredStore';

beforeEach(() => SecuredStore.clear());

test('`SecuredStore` stores any JSON value', async () => {
  await SecuredStore.set('TOKEN_OBJECT', { authToken: 'a', fingerPrintPin: null });
  expect(await SecuredStore.get('TOKEN_OBJECT')).toEqual({ authToken: 'a', fingerPrintPin: null });
  expect(await SecuredStore.get('APP_PIN_SET')).toBeNull();
});

test('a secret in the old secure storage is moved to the new storage when the app first reads it', async () => {
  // The inner quotes make the text valid JSON, which is read as the string "2".
  await olderSecureStore.setString('APP_PIN_SET', '"2"');
  expect(await SecuredStore.exists('APP_PIN_SET')).toBe(false);
  expect(await SecuredStore.get('APP_PIN_SET')).toBe('2');
  expect(await SecuredStore.exists('APP_PIN_SET')).toBe(true);
});

test.each([['remove'], ['clear']] as const)(
  '`SecuredStore.%s` also deletes the copy of a secret in the old secure storage',
  async (operation) => {
    // Only the old storage gets the secret, so `get` would find it again if the operation cleared
    // just the new one.
    await olderSecureStore.setString('TOKEN_OBJECT', '{"authToken":"old"}');
    await SecuredStore[operation]('TOKEN_OBJECT');
    expect(await SecuredStore.get('TOKEN_OBJECT')).toBeNull();
  },
);

test('`SecuredStore.get` rejects if the stored text isn’t valid JSON', async () => {
  await secureStore.setString('TOKEN_OBJECT', '{"authTo');
  await expect(SecuredStore.get('TOKEN_OBJECT')).rejects.toThrow();
});
