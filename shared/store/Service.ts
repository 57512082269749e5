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
  /** What the backend says of it besides, such as the terms of rent. */
  record: Readonly<Record<string, unknown>>;
}

/** What the store offers this customer, by service. */
export const storeFeatures = createQuery({
  request: () =>
    new APIService(API_URLS.storeFeatures, {
      queryParams: { service: services.STORE },
      validator(answer): ReadonlyMap<string, Feature> {
        const entries = required(objectsAt('categoryMaster', answer), 'categoryMaster');
        const features = new Map<string, Feature>();
        for (const record of entries) {
          const code = stringAt('code', record);
          // The first entry of a service holds.
          if (code && !features.has(code))
            features.set(code, { disabled: booleanAt('disabled', record) ?? false, record });
        }
        return features;
      },
    }).sendRequest(),
});

/** The words by which the backend knows what the store sells. */
export const Service = {
  services,

  /** None for "DEFAULT". */
  getServiceFromProductType: (type: ProductKind): StoreService | undefined => serviceOfProduct[type],

  /** Undefined: the backend doesn't speak of that service. Rejects where it couldn't be asked. */
  async checkIfServiceAvailable(service: StoreService): Promise<boolean | undefined> {
    const feature = (await storeFeatures.ensureData()).get(service);
    return feature && !feature.disabled;
  },
};
