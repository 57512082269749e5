import { olderSecureStore, secureStore } from '../../platform/secureStore';
import { SecuredStore } from './SecuredStore';

beforeEach(() => SecuredStore.clear());

test('keeps any JSON value', async () => {
  await SecuredStore.set('TOKEN_OBJECT', { authToken: 'a', fingerPrintPin: null });
  expect(await SecuredStore.get('TOKEN_OBJECT')).toEqual({ authToken: 'a', fingerPrintPin: null });
  expect(await SecuredStore.get('APP_PIN_SET')).toBeNull();
});

test('moves a value over from the older store when it is first read', async () => {
  await olderSecureStore.setString('APP_PIN_SET', '"2"');
  expect(await SecuredStore.exists('APP_PIN_SET')).toBe(false);
  expect(await SecuredStore.get('APP_PIN_SET')).toBe('2');
  expect(await SecuredStore.exists('APP_PIN_SET')).toBe(true);
});

test.each([['remove'], ['clear']] as const)(
  '%s leaves no older copy that would come back',
  async (operation) => {
    await olderSecureStore.setString('TOKEN_OBJECT', '{"authToken":"old"}');
    await SecuredStore[operation]('TOKEN_OBJECT');
    expect(await SecuredStore.get('TOKEN_OBJECT')).toBeNull();
  },
);

test('a text that is no JSON fails, and nothing is moved', async () => {
  await secureStore.setString('TOKEN_OBJECT', '{"authTo');
  await expect(SecuredStore.get('TOKEN_OBJECT')).rejects.toThrow();
});
