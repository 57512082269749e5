import { keysAsValues } from '../../core/helpers/keysAsValues';

/**
 * Values of the parameter `kind` of the page `VoucherOrderDetails`. Orders with any other value are shown as gift
 * cards.
 */
export const TransactionDetailType = keysAsValues('VOUCHER', 'HOME_SERVICES', 'SUBSCRIPTION');

/** Value of `kind` for products that are delivered by courier. For bills, `kind` is a value of `BBPS_NAV_PARAMS`. */
export const PHYSICAL_GOOD_ORDER = 'PhysicalGoodOrderDetails';
