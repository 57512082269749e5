import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { StoreAddress } from '../../shared/store/goods/addresses';
import type { ProductKind } from '../../shared/store/Product';

declare module '../../core/navigation/Routes' {
  interface Routes {
    Store: undefined;
    PhysicalGoodsDashboard: undefined;
    PhysicalGoodDetails: { itemNo: string } | undefined;
    /** For a new address, or with one to correct. */
    AddressForm: { flowType: 'ADD' } | { flowType: 'UPDATE'; address: StoreAddress };
    /** One thing that the store sells: `type` is a word of `Product.productTypes`. */
    VynStoreProduct: { type: ProductKind; itemNo: string; returnScreen?: string } | undefined;
    /** What the store is about: plays once for each kind of product, then leads straight on to it. */
    VynStoreStories:
      | {
          storyType?: string;
          itemNo?: string;
          returnScreen?: string;
          /** Plays again. */
          ignoreSeen?: boolean;
          /** To buy a plan once more, not to the one that was bought. */
          ignoreHistory?: boolean;
        }
      | undefined;
    /** Gift cards, by category: its code, or "all". */
    VynStoreVouchers: { category?: string; returnScreen?: string } | undefined;
    VouchersByCategory: Routes['VynStoreVouchers'];
    /** Looks for gift cards; for `searchedKey` at once. */
    VynStoreSearch: { searchedKey?: string; returnScreen?: string } | undefined;
    /** How a home-service plan is used. */
    HomeService: { itemNo: string; returnScreen?: string; redeemText?: string } | undefined;
    /** The tab `Store`, by other names that links, pushes and pages use. */
    Vouchers: undefined;
    VynStore: undefined;
  }
}

export const storeRoutes = {
  Store: () => import('./tab/Vouchers'),
  PhysicalGoodsDashboard: () => import('./goods/PhysicalGoodsDashboard'),
  PhysicalGoodDetails: () => import('./goods/PhysicalGoodDetails'),
  AddressForm: noDeepLink(() => import('./address/AddressForm')),
  VynStoreProduct: () => import('./products/VynStoreProduct'),
  VynStoreStories: () => import('./stories/VynStoreStories'),
  VynStoreVouchers: () => import('./giftCards/VouchersByCategory'),
  VouchersByCategory: () => import('./giftCards/VouchersByCategory'),
  VynStoreSearch: () => import('./search/VoucherSearchScreen'),
  HomeService: () => import('./plans/HomeServicePlansAvail'),
  Vouchers: () => import('./ToStore'),
  VynStore: () => import('./ToStore'),
} satisfies FeatureRoutes;
