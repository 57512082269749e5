import { required } from '../../core/errors/basicValidators';
import { booleanAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { type StoreService, services } from '../orders/StoreService';
import { Product, type ProductKind } from './Product';

const { VOUCHERS, HOMESERVICE, DEFAULT } = Product.productTypes;
const serviceOfProduct: Readonly<Record<ProductKind, StoreService | undefined>> = {
  [VOUCHERS]: services.STORE,
  [HOMESERVICE]: services.FACILITIES,
  [DEFAULT]: undefined,
};

interface Feature {
  disabled: boolean;
  /** All fields of the store service in the backend's response, such as the terms of rent payments. */
  record: Readonly<Record<string, unknown>>;
}

/** Store services that are available to this customer, by service code. */
export const storeFeatures = createQuery({
  request: () =>
    new APIService(API_URLS.storeFeatures, {
      queryParams: { service: services.STORE },
      validator(answer): ReadonlyMap<string, Feature> {
        const entries = required(objectsAt('categoryMaster', answer), 'categoryMaster');
        const features = new Map<string, Feature>();
        for (const record of entries) {
          const code = stringAt('code', record);
          // If a service is listed twice, the first entry counts.
          if (code && !features.has(code))
            features.set(code, { disabled: booleanAt('disabled', record) ?? false, record });
        }
        return features;
      },
    }).sendRequest(),
});

/** Names of the store's services in the backend, and functions to look up a service. */
export const Service = {
  services,

  /** Returns the service for a product type. Undefined for "DEFAULT". */
  getServiceFromProductType: (type: ProductKind): StoreService | undefined => serviceOfProduct[type],

  /**
   * Returns true if the customer can use the service, or undefined if the backend doesn't list the service. Rejects if
   * the services can't be loaded.
   */
  async checkIfServiceAvailable(service: StoreService): Promise<boolean | undefined> {
    const feature = (await storeFeatures.ensureData()).get(service);
    return feature && !feature.disabled;
  },
};
