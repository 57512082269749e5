import { flagAt, idAt, textAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';

/** One thing in the shop's list. */
export interface Good {
  itemNo: string;
  name: string;
  sku?: string;
  iconUrl?: string;
  /** Before the discount. */
  costPrice?: number;
  sellingPrice?: number;
  deliveryLeadTime?: string;
  emiEnabled: boolean;
  payWithRewardsEnabled: boolean;
}

export const goodOf = (record: object): Good => ({
  itemNo: idAt('itemNo', record) ?? '',
  name: textAt('name', record) ?? '',
  sku: textAt('sku', record),
  iconUrl: textAt('iconUrl', record),
  costPrice: amountAt('costPrice', record),
  sellingPrice: amountAt('sellingPrice', record),
  deliveryLeadTime: idAt('deliveryLeadTime', record),
  emiEnabled: flagAt('emiEnabled', record) ?? false,
  payWithRewardsEnabled: flagAt('payWithRewardsEnabled', record) ?? false,
});
