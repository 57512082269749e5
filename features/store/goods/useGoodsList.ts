import { required } from '../../../core/errors/basicValidators';
import { objectsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { GOODS } from '../../../shared/store/goods/productDetails';
import { listingItemOf, type ProductListingItem } from './ProductListingItem';

interface GoodsList {
  /** Undefined until the first page is loaded. */
  productList?: readonly ProductListingItem[];
  /** Number of the next page to load. The first page is 0. */
  pageNumber: number;
  isLoading: boolean;
  hasFailed: boolean;
}

const nothing: GoodsList = { productList: undefined, pageNumber: 0, isLoading: false, hasFailed: false };

const SIZE = 10;

const askForPage = (page: number) =>
  new APIService(API_URLS.getProductList, {
    queryParams: { size: SIZE, page, service: GOODS, categoryCode: GOODS },
    validator(answer) {
      const items = objectsAt('itemList', answer);
      // The page after the last one may contain no list. On the first page, a missing list is an error.
      return (page === 0 ? required(items, 'itemList') : (items ?? [])).map(listingItemOf);
    },
  }).sendRequest();

/** Paginated list of the products that are delivered by courier. */
export const useGoodsList = createSessionStore<
  GoodsList & { getProductList: () => Promise<void>; reset: () => void }
>((set, get) => {
  /**
   * Identifies the current product list. `reset` replaces this object, so that responses to earlier requests are
   * ignored.
   */
  let list = {};
  return {
    ...nothing,

    /** Loads the next page of products. Does nothing while a page is loading. */
    async getProductList() {
      const own = list;
      const { isLoading, pageNumber } = get();
      if (isLoading) return;
      set({ isLoading: true, hasFailed: false });
      try {
        const page = await askForPage(pageNumber);
        if (own !== list) return;
        const productList = [...(get().productList ?? []), ...page];
        set({ productList, pageNumber: pageNumber + 1, isLoading: false });
      } catch {
        if (own === list) set({ isLoading: false, hasFailed: true });
      }
    },

    reset() {
      list = {};
      set(nothing);
    },
  };
});
