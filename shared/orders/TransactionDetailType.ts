import { keysAsValues } from '../../core/helpers/keysAsValues';

/** What was bought, as `VoucherOrderDetails` is told. It shows everything else as a gift card. */
export const TransactionDetailType = keysAsValues('VOUCHER', 'HOME_SERVICES', 'SUBSCRIPTION');

/** The same for an order of the shop that sends things home. For bills: `BBPS_NAV_PARAMS`. */
export const PHYSICAL_GOOD_ORDER = 'PhysicalGoodOrderDetails';
