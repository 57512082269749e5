import type { StoreItem } from '../../../shared/store/products/StoreItem';

/** Props of the pages that sell a gift card or a plan. */
export interface ProductPageProps {
  title: string;
  item: StoreItem;
  /** Refetches the product, to check its price and availability before the purchase. */
  askAgain: () => Promise<StoreItem>;
  goBack: () => true;
}
