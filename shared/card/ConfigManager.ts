import { recordValidator } from '../../core/errors/basicValidators';
import { createQuorvelError } from '../../core/errors/errorFactory';
import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { arrayAt, numberAt, stringAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { SecuredStore } from '../../core/storage/SecuredStore';
import { os } from '../../platform/os';
import { FEATURES_CONFIG_DATA, type FeaturesConfig } from './FEATURES_CONFIG_DATA';
import { RupayActivation } from './rupay/RupayActivation';

export interface ProductDetails {
  productCode: string;
  tenantId: number | string | null;
  relationshipLevel: number | null;
  bankCode: string | null;
  networkCode: string | null;
}

/** Key in the secure store of the last product response. */
export const CUSTOMER_PRODUCT_KEY = 'customerProduct';

/** Features for customers whose own features can't be loaded. */
const defaultFeatures: FeaturesConfig = {
  UPI: { featureConfig: { upiEnabled: true, rupayEnabled: false }, name: 'UPI', id: 8, state: 'invited' },
};

/** Fetches the customer's products. `productIn` reads the product from the response. */
export const fetchProducts = () =>
  new APIService(API_URLS.customerProducts, {
    service: services.ConfigManager,
    validator: ConfigManager.customerProductsValidator,
  }).sendRequest();

/** Returns the first product of a response or of its stored copy. Other products are ignored. */
export function productIn(products: unknown): ProductDetails | undefined {
  const entry = arrayAt('customerProductDetails', products)?.[0];
  const productCode = stringAt('productCode', entry);
  return productCode === undefined
    ? undefined
    : {
        productCode,
        tenantId: numberAt('tenantId', entry) ?? stringAt('tenantId', entry) ?? null,
        relationshipLevel: amountAt('relationshipLevel', entry) ?? null,
        bankCode: stringAt('bankCode', entry) ?? null,
        networkCode: stringAt('networkCode', entry) ?? null,
      };
}

/** Returns the stored product. Rejects if no product has been stored on this phone. */
export async function storedProduct(): Promise<ProductDetails> {
  const product = productIn(await SecuredStore.get(CUSTOMER_PRODUCT_KEY));
  if (product) return product;
  throw new Error('There is no stored customer product');
}

/** Stores the product in the session, because all requests read the product from there. */
export function takeProduct({ productCode, tenantId, relationshipLevel, bankCode }: ProductDetails): void {
  Object.assign(GLOBAL_DATA, { product: productCode, tenantId, relationshipLevel, bankCode });
}

/** Features of the app that are available to the customer. */
const personalizedFeatures = createQuery({
  request: () =>
    new APIService(API_URLS.getPersonalizedFeatures, {
      queryParams: { device: os.name.toUpperCase() },
      service: services.ConfigManager,
      validator: recordValidator,
    }).sendRequest() as Promise<FeaturesConfig>, // Not validated, because the code that uses a feature checks its fields.
  onData(features) {
    if (Object.keys(features).length === 0) return;
    RupayActivation.loadConfig(features);
    FEATURES_CONFIG_DATA.featuresConfig[0] = features;
  },
});

/** Loads the customer's product and features outside the router. */
export const ConfigManager = {
  customerProductsValidator(data: unknown): unknown {
    if (arrayAt('customerProductDetails', data)) return data;
    const message = 'CustomerProductDetails not found';
    throw createQuorvelError(message, services.ConfigManager, errorNames.MissingValues);
  },

  async getProductDetails(): Promise<ProductDetails> {
    try {
      const product = productIn(await fetchProducts().catch(() => undefined)) ?? (await storedProduct());
      takeProduct(product);
      return product;
    } catch (error) {
      const message = `Error while getting productDetails ${error}`;
      throw createQuorvelError(message, services.ConfigManager, errorNames.Catch);
    }
  },

  /** Fetches the customer's features. Returns undefined if the request fails. UPI is then available by default. */
  async getPersonalizedFeatures(): Promise<FeaturesConfig | undefined> {
    try {
      return await personalizedFeatures.fetch();
    } catch (error) {
      if (!isSessionExpired(error)) sendErrorToFirebase(`Error in getPersonalizedFeatures ${error}`);
      // The default features must not replace features that were loaded earlier.
      if (FEATURES_CONFIG_DATA.featuresConfig[0] === null) RupayActivation.loadConfig(defaultFeatures);
      return undefined;
    }
  },

  /**
   * Loads the product and the features if they are missing. `RupayActivation` needs both to determine the state of UPI
   * and the RuPay card.
   */
  async prepareUpiState(): Promise<void> {
    if (GLOBAL_DATA.product === null) await ConfigManager.getProductDetails();
    if (FEATURES_CONFIG_DATA.featuresConfig[0] === null) await ConfigManager.getPersonalizedFeatures();
  },
};
