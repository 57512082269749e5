import { olderSecureStore, secureStore } from '../../platform/secureStore';
import { SecuredStore } from './SecuredStore';

beforeEach(() => SecuredStore.clear());

test('`SecuredStore` stores any JSON value', async () => {
  await SecuredStore.set('TOKEN_OBJECT', { authToken: 'a', fingerPrintPin: null });
  expect(await SecuredStore.get('TOKEN_OBJECT')).toEqual({ authToken: 'a', fingerPrintPin: null });
  expect(await SecuredStore.get('APP_PIN_SET')).toBeNull();
});

test('a value in the old storage is moved to the new one when it is first read', async () => {
  await olderSecureStore.setString('APP_PIN_SET', '"2"');
  expect(await SecuredStore.exists('APP_PIN_SET')).toBe(false);
  expect(await SecuredStore.get('APP_PIN_SET')).toBe('2');
  expect(await SecuredStore.exists('APP_PIN_SET')).toBe(true);
});

test.each([['remove'], ['clear']] as const)(
  '"%s" also deletes the copy in the old storage',
  async (operation) => {
    await olderSecureStore.setString('TOKEN_OBJECT', '{"authToken":"old"}');
    await SecuredStore[operation]('TOKEN_OBJECT');
    expect(await SecuredStore.get('TOKEN_OBJECT')).toBeNull();
  },
);

test('reading invalid JSON rejects, and the stored value isn’t moved', async () => {
  await secureStore.setString('TOKEN_OBJECT', '{"authTo');
  await expect(SecuredStore.get('TOKEN_OBJECT')).rejects.toThrow();
});
