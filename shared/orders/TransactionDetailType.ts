import { keysAsValues } from '../../core/helpers/keysAsValues';

/**
 * Values of the parameter `kind` of the page `VoucherOrderDetails`. Orders with any other value are shown as gift
 * cards.
 */
export const TransactionDetailType = keysAsValues('VOUCHER', 'HOME_SERVICES', 'SUBSCRIPTION');

/**
 * Value of the route parameter `kind` for an order that is delivered by courier. For a paid bill, `kind` is a value of
 * `BBPS_NAV_PARAMS`.
 */
export const PHYSICAL_GOOD_ORDER = 'PhysicalGoodOrderDetails';
