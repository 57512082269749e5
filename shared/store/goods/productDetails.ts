/*
 * Defines a query for the details of one physical product, looked up by `itemNo` under the service
 * name `GOODS`. The validator is given the fields `name` and `sellingPrice`, and the formatter
 * turns the record into `PhysicalProductDetails`. `memoize` wraps the creation of the query, not
 * the request itself.
 */
import { recordWith } from '../../../core/errors/basicValidators';
import { arrayAt, booleanAt, stringAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/** Service name of physical goods, which are delivered by courier. */
export const GOODS = 'PHYSICAL_GOODS';

export interface PhysicalProductDetails {
  name: string;
  iconUrl?: string;
  images: string[];
  sellingPrice?: number;
  /** Formatted delivery time: "Delivery by 12 March". */
  deliveryTime?: string;
  shortDescription?: string;
  payWithRewardsEnabled: boolean;
}

export const productDetails = memoize((itemNo: string) =>
  createQuery({
    request: () =>
      new APIService(API_URLS.getProductDetails, {
        queryParams: { itemNo, service: GOODS },
        validator: recordWith('name', 'sellingPrice'),
        // A missing name becomes "", missing images become an empty list and a missing rewards
        // flag becomes false, while the optional fields stay undefined. In `images`, `flatMap`
        // drops entries that have no string, because `?? []` adds nothing to the list.
        formatter: (record): PhysicalProductDetails => ({
          name: stringAt('name', record) ?? '',
          iconUrl: stringAt('iconUrl', record),
          images: (arrayAt('images', record) ?? []).flatMap((image) => stringAt('', image) ?? []),
          sellingPrice: amountAt('sellingPrice', record),
          deliveryTime: stringAt('deliveryTime', record),
          shortDescription: stringAt('shortDescription', record),
          payWithRewardsEnabled: booleanAt('payWithRewardsEnabled', record) ?? false,
        }),
      }).sendRequest(),
  }),
);
