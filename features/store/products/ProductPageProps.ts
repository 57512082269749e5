import type { StoreItem } from '../../../shared/store/products/StoreItem';

export interface ProductPageProps {
  title: string;
  item: StoreItem;
  /** Refetches the product, because its price and availability must be checked before the purchase. */
  askAgain: () => Promise<StoreItem>;
  goBack: () => true;
}
