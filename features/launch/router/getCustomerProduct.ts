/*
 * Settles which card product the session works with: the backend's answer if it contains one,
 * otherwise the copy stored on the phone. Saving a fresh answer and sending user properties run
 * without being awaited, so the login doesn't wait for them. The result tells the caller whether
 * to go on, because false means that a page has already been opened.
 */
import { getDeviceInfo } from '../../../core/device/getDeviceInfo';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { analytics } from '../../../platform/analytics';
import { os } from '../../../platform/os';
import {
  CUSTOMER_PRODUCT_KEY,
  fetchProducts,
  type ProductDetails,
  productIn,
  storedProduct,
  takeProduct,
} from '../../../shared/card/ConfigManager';
import { reportSideLoad } from '../../../shared/launch/router/reportSideLoad';

/**
 * Stores the customer's card product in the session. If the offer has expired, opens a page that says so and returns
 * false.
 */
export async function getCustomerProduct(navigation: AppNavigation): Promise<boolean> {
  let products: unknown;
  try {
    products = await fetchProducts();
  } catch (error) {
    // The stored product must not hide an expired session, so this error is passed on before the
    // fallback is considered.
    if (isSessionExpired(error)) throw error;
    if (httpStatusOf(error) === 422) {
      navigation.navigate('OfferExpired');
      return false;
    }
    // Ignores all other errors, because the card product that is stored on the phone can be used instead.
  }
  const product = productIn(products);
  if (product) {
    addUserProperties(product);
    // Stores the whole answer, not the product that was taken out of it.
    saveCustomerProductToStorage(products);
  }
  // The stored product is read only if the answer contained none.
  setProduct(product ?? (await storedProduct()));
  return true;
}

function setProduct(product: ProductDetails): void {
  const { productCode, tenantId, bankCode, relationshipLevel, networkCode } = product;
  analytics.event('Data_CustomerProduct', { productCode, tenantId, bankCode, relationshipLevel });
  // A product without a network code leaves the session's network unchanged.
  if (networkCode) GLOBAL_DATA.network = networkCode;
  takeProduct(product);
}

async function saveCustomerProductToStorage(products: unknown): Promise<void> {
  try {
    await SecuredStore.set(CUSTOMER_PRODUCT_KEY, products);
  } catch (error) {
    reportSideLoad('saveCustomerProductToStorage', error);
  }
}

async function addUserProperties(product: ProductDetails): Promise<void> {
  const { productCode, tenantId, bankCode, relationshipLevel } = product;
  EventLogger.addUserProperties({
    productCode,
    tenantId: String(tenantId),
    bankCode,
    relationshipLevel: String(relationshipLevel),
    appName: 'Quorvel',
    os: os.name,
  });
  // The device name follows in a second call, so the product's properties don't wait for it.
  const device = await getDeviceInfo();
  if (device?.deviceName) EventLogger.addUserProperties({ deviceName: device.deviceName });
}
