import type { StoreItem } from '../../../shared/store/products/StoreItem';

/** What the page of a gift card or a plan is opened with. */
export interface ProductPageProps {
  title: string;
  item: StoreItem;
  /** What the store says of it now. */
  askAgain: () => Promise<StoreItem>;
  goBack: () => true;
}
