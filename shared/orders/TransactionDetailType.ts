import { keysAsValues } from '../../core/helpers/keysAsValues';

/** Order types for the page `VoucherOrderDetails`. The page shows an order of any other type as a gift card. */
export const TransactionDetailType = keysAsValues('VOUCHER', 'HOME_SERVICES', 'SUBSCRIPTION');

/** Order type of goods that are delivered to the customer's home. Bills use `BBPS_NAV_PARAMS`. */
export const PHYSICAL_GOOD_ORDER = 'PhysicalGoodOrderDetails';
