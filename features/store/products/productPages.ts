import { Product } from '../../../shared/store/Product';

const { VOUCHERS, HOMESERVICE } = Product.productTypes;

/** By the kind of a product: the name of its page in the events, and the page that lists the others. */
export const productPages = {
  [VOUCHERS]: { screen: 'VoucherProductDetails', dashboard: 'VynStoreVouchers' },
  [HOMESERVICE]: { screen: 'HomeServicePlans', dashboard: 'VynStoreProduct' },
} as const;
