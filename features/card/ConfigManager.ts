import { createQuorvelError } from '../../core/errors/errorFactory';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { checkForKey } from '../../core/helpers/lookups';
import type { FeaturesConfig } from '../../core/records/FEATURES_CONFIG_DATA';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { SecuredStore } from '../../core/storage/SecuredStore';
import { os } from '../../platform/os';
import { RupayActivation } from './rupay/RupayActivation';

export interface ProductDetails {
  productCode: string;
  tenantId: number | string;
  relationshipLevel: number;
  bankCode: string;
  networkCode?: string;
}

export interface CustomerProducts {
  customerProductDetails: ProductDetails[];
}

/** Where the router keeps the last answer, in the secure store. */
export const CUSTOMER_PRODUCT_KEY = 'customerProduct';

/** The features of a customer whose own can't be read. */
const defaultFeatures: FeaturesConfig = {
  UPI: { featureConfig: { upiEnabled: true, rupayEnabled: false }, name: 'UPI', id: 8, state: 'invited' },
};

/** Every request that names the product takes it from the session. */
export function takeProduct({ productCode, tenantId, relationshipLevel, bankCode }: ProductDetails): void {
  Object.assign(GLOBAL_DATA, { product: productCode, tenantId, relationshipLevel, bankCode });
}

/** The product as it was when it was last read; undefined on a phone that has read none. */
export async function storedProduct(): Promise<ProductDetails | undefined> {
  const stored = await SecuredStore.get<CustomerProducts>(CUSTOMER_PRODUCT_KEY);
  return stored?.customerProductDetails?.[0];
}

/** The customer's product and features for whoever needs them outside the router. */
export const ConfigManager = {
  customerProductsValidator(data: unknown): CustomerProducts {
    if (Array.isArray(checkForKey('customerProductDetails', data, true))) return data as CustomerProducts;
    const message = 'CustomerProductDetails not found';
    throw createQuorvelError(message, services.ConfigManager, errorNames.MissingValues);
  },

  async getProductDetails(): Promise<ProductDetails> {
    const product = (await fetchedProduct().catch(() => undefined)) ?? (await productKept());
    takeProduct(product);
    return product;
  },

  /** Nothing when they could not be read; UPI is on offer all the same. */
  async getPersonalizedFeatures(): Promise<FeaturesConfig | undefined> {
    try {
      const features = await new APIService<FeaturesConfig>(API_URLS.getPersonalizedFeatures, {
        queryParams: { device: os.name.toUpperCase() },
        service: services.ConfigManager,
      }).sendRequest();
      RupayActivation.loadConfig(features);
      return features;
    } catch {
      RupayActivation.loadConfig(defaultFeatures);
      return undefined;
    }
  },
};

async function fetchedProduct(): Promise<ProductDetails | undefined> {
  const { customerProductDetails } = await new APIService(API_URLS.customerProducts, {
    service: services.ConfigManager,
    validator: ConfigManager.customerProductsValidator,
  }).sendRequest();
  return customerProductDetails[0];
}

async function productKept(): Promise<ProductDetails> {
  try {
    const product = await storedProduct();
    if (product) return product;
    throw new Error('there is no stored copy');
  } catch (error) {
    const message = `Error while getting productDetails ${error}`;
    throw createQuorvelError(message, services.ConfigManager, errorNames.Catch);
  }
}
