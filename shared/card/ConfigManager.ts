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

/** Key of the customer's card products in `SecuredStore`. */
export const CUSTOMER_PRODUCT_KEY = 'customerProduct';

/** Features that apply if the customer's own features can't be loaded. */
const defaultFeatures: FeaturesConfig = {
  UPI: { featureConfig: { upiEnabled: true, rupayEnabled: false }, name: 'UPI', id: 8, state: 'invited' },
};

/** Fetches the customer's card products. Pass the response to `productIn` to get the product. */
export const fetchProducts = () =>
  new APIService(API_URLS.customerProducts, {
    service: services.ConfigManager,
    validator: ConfigManager.customerProductsValidator,
  }).sendRequest();

/** Returns the customer's card product from a response or from its stored copy. Only the first product counts. */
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

/** Returns the card product that is stored on this phone. Rejects if there is none. */
export async function storedProduct(): Promise<ProductDetails> {
  const product = productIn(await SecuredStore.get(CUSTOMER_PRODUCT_KEY));
  if (product) return product;
  throw new Error('The customer’s product is not stored');
}

/** Stores the card product in the session, where all requests read it. */
export function takeProduct({ productCode, tenantId, relationshipLevel, bankCode }: ProductDetails): void {
  Object.assign(GLOBAL_DATA, { product: productCode, tenantId, relationshipLevel, bankCode });
}

/** App features that are available to the customer. */
const personalizedFeatures = createQuery({
  request: () =>
    new APIService(API_URLS.getPersonalizedFeatures, {
      queryParams: { device: os.name.toUpperCase() },
      service: services.ConfigManager,
      // Only checks that the response is an object, because each feature checks its own fields.
      validator: recordValidator,
    }).sendRequest() as Promise<FeaturesConfig>,
  onData(features) {
    if (Object.keys(features).length === 0) return;
    RupayActivation.loadConfig(features);
    FEATURES_CONFIG_DATA.featuresConfig[0] = features;
  },
});

/**
 * Loads the customer's card product and the app features that the customer can use. Both are also loaded after the
 * login, but some pages can open earlier.
 */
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

  /**
   * Fetches the features that are available to the customer. Returns undefined if the request fails. The app then uses
   * the features from an earlier response, or the default features, which include UPI.
   */
  async getPersonalizedFeatures(): Promise<FeaturesConfig | undefined> {
    try {
      return await personalizedFeatures.fetch();
    } catch (error) {
      if (!isSessionExpired(error)) sendErrorToFirebase(`Error in getPersonalizedFeatures ${error}`);
      // Uses the default features only if no features have been loaded yet. Otherwise the default features would
      // replace the customer's own ones.
      if (FEATURES_CONFIG_DATA.featuresConfig[0] === null) RupayActivation.loadConfig(defaultFeatures);
      return undefined;
    }
  },

  /**
   * Loads the card product and the customer's features if they are missing. Call this function first if you need the
   * state of UPI or of the RuPay card from `RupayActivation`.
   */
  async prepareUpiState(): Promise<void> {
    if (GLOBAL_DATA.product === null) await ConfigManager.getProductDetails();
    if (FEATURES_CONFIG_DATA.featuresConfig[0] === null) await ConfigManager.getPersonalizedFeatures();
  },
};
