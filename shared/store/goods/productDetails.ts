import { recordWith } from '../../../core/errors/basicValidators';
import { flagAt, listAt, textAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { oncePer } from '../../../core/helpers/oncePer';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

/** The word for goods that a courier brings. */
export const GOODS = 'PHYSICAL_GOODS';

/** A thing that the store sends to its buyer. */
export interface PhysicalProductDetails {
  name: string;
  iconUrl?: string;
  images: string[];
  sellingPrice?: number;
  /** "Delivery by 12 March" */
  deliveryTime?: string;
  shortDescription?: string;
  payWithRewardsEnabled: boolean;
}

export const productDetails = oncePer((itemNo: string) =>
  createReading({
    request: () =>
      new APIService(API_URLS.getProductDetails, {
        queryParams: { itemNo, service: GOODS },
        validator: recordWith('name', 'sellingPrice'),
        formatter: (record): PhysicalProductDetails => ({
          name: textAt('name', record) ?? '',
          iconUrl: textAt('iconUrl', record),
          images: (listAt('images', record) ?? []).flatMap((image) => textAt('', image) ?? []),
          sellingPrice: amountAt('sellingPrice', record),
          deliveryTime: textAt('deliveryTime', record),
          shortDescription: textAt('shortDescription', record),
          payWithRewardsEnabled: flagAt('payWithRewardsEnabled', record) ?? false,
        }),
      }).sendRequest(),
  }),
);
