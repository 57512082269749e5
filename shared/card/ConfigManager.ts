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

/** Where the router keeps the last answer, in the secure store. */
export const CUSTOMER_PRODUCT_KEY = 'customerProduct';

/** The features of a customer whose own can't be read. */
const defaultFeatures: FeaturesConfig = {
  UPI: { featureConfig: { upiEnabled: true, rupayEnabled: false }, name: 'UPI', id: 8, state: 'invited' },
};

/** The customer's products as the backend answers them, for `productIn`. */
export const fetchProducts = () =>
  new APIService(API_URLS.customerProducts, {
    service: services.ConfigManager,
    validator: ConfigManager.customerProductsValidator,
  }).sendRequest();

/** Of an answer or its stored copy; only the first product counts. */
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

/** The product as it was when it was last read. Rejects on a phone that has read none. */
export async function storedProduct(): Promise<ProductDetails> {
  const product = productIn(await SecuredStore.get(CUSTOMER_PRODUCT_KEY));
  if (product) return product;
  throw new Error('There is no stored customer product');
}

/** Every request that names the product takes it from the session. */
export function takeProduct({ productCode, tenantId, relationshipLevel, bankCode }: ProductDetails): void {
  Object.assign(GLOBAL_DATA, { product: productCode, tenantId, relationshipLevel, bankCode });
}

/** Which features of the app this customer has. */
const personalizedFeatures = createQuery({
  request: () =>
    new APIService(API_URLS.getPersonalizedFeatures, {
      queryParams: { device: os.name.toUpperCase() },
      service: services.ConfigManager,
      validator: recordValidator,
    }).sendRequest() as Promise<FeaturesConfig>, // Whoever reads a feature looks at what is in it.
  onData(features) {
    if (Object.keys(features).length === 0) return;
    RupayActivation.loadConfig(features);
    FEATURES_CONFIG_DATA.featuresConfig[0] = features;
  },
});

/** The customer's product and features for a caller who needs them outside the router. */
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

  /** Nothing when they could not be read; UPI is on offer all the same. */
  async getPersonalizedFeatures(): Promise<FeaturesConfig | undefined> {
    try {
      return await personalizedFeatures.fetch();
    } catch (error) {
      if (!isSessionExpired(error)) sendErrorToFirebase(`Error in getPersonalizedFeatures ${error}`);
      // What was read before still holds.
      if (FEATURES_CONFIG_DATA.featuresConfig[0] === null) RupayActivation.loadConfig(defaultFeatures);
      return undefined;
    }
  },

  /** What UPI and the RuPay card are to the customer can't be told before. Loads what is missing. */
  async prepareUpiState(): Promise<void> {
    if (GLOBAL_DATA.product === null) await ConfigManager.getProductDetails();
    if (FEATURES_CONFIG_DATA.featuresConfig[0] === null) await ConfigManager.getPersonalizedFeatures();
  },
};
