import { required } from '../../../core/errors/basicValidators';
import { objectsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { GOODS } from '../../../shared/store/goods/productDetails';
import { listingItemOf, type ProductListingItem } from './ProductListingItem';

interface GoodsList {
  /** Undefined until the first page has come. */
  productList?: readonly ProductListingItem[];
  /** The page that comes next; the first is 0. */
  pageNumber: number;
  isLoading: boolean;
  /** The last page that was asked for couldn't be read. */
  hasFailed: boolean;
}

const nothing: GoodsList = { productList: undefined, pageNumber: 0, isLoading: false, hasFailed: false };

const SIZE = 10;

const askForPage = (page: number) =>
  new APIService(API_URLS.getProductList, {
    queryParams: { size: SIZE, page, service: GOODS, categoryCode: GOODS },
    validator(answer) {
      const items = objectsAt('itemList', answer);
      // Beyond the end there may be no list. At the beginning that says nothing of the shop.
      return (page === 0 ? required(items, 'itemList') : (items ?? [])).map(listingItemOf);
    },
  }).sendRequest();

/** What the shop sends to people's homes, page by page. */
export const useGoodsList = createSessionStore<
  GoodsList & { getProductList: () => Promise<void>; reset: () => void }
>((set, get) => {
  /** A page for a list that was left is dropped. */
  let list = {};
  return {
    ...nothing,

    /** Loads the next page: one at a time, however often it is asked for. */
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
