/*
 * Checks where the card product and the feature flags come from when requests fail. The tests
 * change session state that `ConfigManager` shares, so the order of steps within a test matters.
 */
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { SecuredStore } from '../../core/storage/SecuredStore';
import { mockNextResponse, signInAs } from '../../sandbox/testing';
import { ConfigManager, productIn } from './ConfigManager';
import { RupayActivation } from './rupay/RupayActivation';

test('the customer’s card product is read from the phone’s storage if the backend can’t be reached', async () => {
  await signInAs('asha');
  GLOBAL_DATA.product = null;
  // Two failures are needed, because each of the two calls of `getProductDetails` asks the backend
  // before it reads the storage.
  mockNextResponse({ key: 'customerProducts', status: 0, times: 2 });
  expect(await ConfigManager.getProductDetails()).toMatchObject({ productCode: 'QV', tenantId: 12 });
  expect(GLOBAL_DATA.product).toBe('QV');

  await SecuredStore.remove('customerProduct');
  await expect(ConfigManager.getProductDetails()).rejects.toThrow('Error while getting productDetails');
});

test('if the backend sends the customer’s relationship level as text, the app converts the level to a number', () => {
  const entry = { productCode: 'QV', relationshipLevel: '0' };
  expect(productIn({ customerProductDetails: [entry] })?.relationshipLevel).toBe(0);
});

test('until the customer’s feature flags are loaded, UPI is enabled and RuPay is disabled', async () => {
  await signInAs('asha');
  mockNextResponse({ key: 'getPersonalizedFeatures', status: 500 });
  await ConfigManager.prepareUpiState();
  expect(RupayActivation.config).toMatchObject({ upiEnabled: true, rupayEnabled: false });

  // The failed request left the stored features null, so this call requests them again.
  await ConfigManager.prepareUpiState();
  expect(RupayActivation.config).toMatchObject({ upiEnabled: true, rupayEnabled: true });
  mockNextResponse({ key: 'getPersonalizedFeatures', status: 500 });
  expect(await ConfigManager.getPersonalizedFeatures()).toBeUndefined();
  // The default features would have set this to false. They are skipped once features have been
  // loaded.
  expect(RupayActivation.config.rupayEnabled).toBe(true);
});
