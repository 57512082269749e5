import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { Product } from '../Product';
import type { StoreItem } from '../products/StoreItem';
import { VynStoreEvent } from '../VynStoreEvent';

/** Opens the product page of a gift card. `pageName` is the analytics name of the current page. */
export function openGiftCard(
  navigation: AppNavigation,
  { itemNo, name }: Pick<StoreItem, 'itemNo' | 'name'>,
  action: string,
  pageName = navigation.currentRouteName ?? '',
): void {
  const type = Product.productTypes.VOUCHERS;
  navigation.navigate('VynStoreProduct', { itemNo, type, returnScreen: navigation.currentRouteName });
  VynStoreEvent.logAction({ action, pageName, productType: type, itemNo, ...VynStoreEvent.itemName(name) });
}
