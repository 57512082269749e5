import { getDeviceInfo } from '../../../core/device/getDeviceInfo';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { API_URLS } from '../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { analytics } from '../../../platform/analytics';
import { crashReports } from '../../../platform/crashReports';
import { os } from '../../../platform/os';
import {
  CUSTOMER_PRODUCT_KEY,
  type CustomerProducts,
  type ProductDetails,
  storedProduct,
  takeProduct,
} from '../../card/ConfigManager';
import { fetchForSession, recordOf, sessionExpired } from './answers';

/** Puts the customer's product into the session. False when it has opened a screen instead. */
export async function getCustomerProduct(navigation: AppNavigator): Promise<boolean> {
  const response = await fetchForSession(API_URLS.customerProducts).catch(() => undefined);
  if (response?.status === 401) throw sessionExpired();
  if (response?.status === 422) {
    navigation.navigate('OfferExpired');
    return false;
  }
  const answer = response?.status === 200 ? recordOf<CustomerProducts>(response) : {};
  const product = answer.customerProductDetails?.[0];
  if (product) {
    addUserProperties(product);
    saveCustomerProductToStorage(answer);
  }
  setProduct(product ?? (await getCustomerProductFromStorage()));
  return true;
}

function setProduct(product: ProductDetails): void {
  const { productCode, tenantId, bankCode, relationshipLevel, networkCode } = product;
  analytics.event('Data_CustomerProduct', { productCode, tenantId, bankCode, relationshipLevel });
  if (networkCode) GLOBAL_DATA.network = networkCode;
  takeProduct(product);
}

async function getCustomerProductFromStorage(): Promise<ProductDetails> {
  const product = await storedProduct();
  if (!product) throw new Error('There is no stored customer product');
  return product;
}

async function saveCustomerProductToStorage(answer: Partial<CustomerProducts>): Promise<void> {
  try {
    await SecuredStore.set(CUSTOMER_PRODUCT_KEY, answer);
  } catch (error) {
    crashReports.record(`Error in saveCustomerProductToStorage in StatusScreen ${error}`);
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
  const device = await getDeviceInfo();
  if (device?.deviceName) EventLogger.addUserProperties({ deviceName: device.deviceName });
}
