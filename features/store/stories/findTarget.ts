import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { wasOrdered } from '../../../shared/orders/getOrderList';
import { Product } from '../../../shared/store/Product';
import { homeServices } from '../../../shared/store/plans/homeServices';

const { VOUCHERS, HOMESERVICE } = Product.productTypes;

interface Subject {
  storyType: typeof VOUCHERS | typeof HOMESERVICE;
  itemNo?: string;
  returnScreen?: string;
  /** True if the customer wants to buy another home-service plan instead of using the current plan. */
  ignoreHistory?: boolean;
}

/**
 * Finds the page that follows the introduction to gift cards or home services. The returned function opens this page in
 * place of the introduction, so that the back button doesn't return to the introduction.
 */
export async function findTarget({
  storyType: type,
  itemNo,
  returnScreen,
  ignoreHistory,
}: Subject): Promise<(navigation: AppNavigation) => void> {
  if (type === VOUCHERS && !itemNo)
    return (navigation) => navigation.replace('VynStoreVouchers', { returnScreen });
  const found = itemNo || (await homeServices.ensureData())[0]?.itemNo;
  if (!found) throw new Error('The response contains no home service');
  if (type === HOMESERVICE && !ignoreHistory && (await wasOrdered('FACILITIES', found)))
    return (navigation) => navigation.replace('FacilitiesOrderHistory', { returnScreen });
  return (navigation) => navigation.replace('VynStoreProduct', { type, itemNo: found, returnScreen });
}
