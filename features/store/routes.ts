import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { StoreAddress } from '../../shared/store/goods/addresses';
import type { ProductKind } from '../../shared/store/Product';

declare module '../../core/navigation/Routes' {
  interface Routes {
    Store: undefined;
    PhysicalGoodsDashboard: undefined;
    PhysicalGoodDetails: { itemNo: string } | undefined;
    /** Form for a new delivery address, or to edit an existing one. */
    AddressForm: { flowType: 'ADD' } | { flowType: 'UPDATE'; address: StoreAddress };
    /** Page of a gift card or a plan. `type` is one of `Product.productTypes`. */
    VynStoreProduct: { type: ProductKind; itemNo: string; returnScreen?: string } | undefined;
    /** Introduction to a kind of product. It is shown once; later the route opens the product directly. */
    VynStoreStories:
      | {
          storyType?: string;
          itemNo?: string;
          returnScreen?: string;
          /** True to show the introduction again. */
          ignoreSeen?: boolean;
          /** True if the customer wants to buy the plan again instead of opening the one they have. */
          ignoreHistory?: boolean;
        }
      | undefined;
    /** Gift cards of a category: the category's code, or "all". */
    VynStoreVouchers: { category?: string; returnScreen?: string } | undefined;
    VouchersByCategory: Routes['VynStoreVouchers'];
    /** Search for gift cards. Starts with `searchedKey` if it is given. */
    VynStoreSearch: { searchedKey?: string; returnScreen?: string } | undefined;
    /** Explains how to use a home-service plan. */
    HomeService: { itemNo: string; returnScreen?: string; redeemText?: string } | undefined;
    /** Other names of the `Store` tab, which links, push notifications and pages use. */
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
