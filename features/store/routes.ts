import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { StoreAddress } from '../../shared/store/goods/addresses';
import type { ProductKind } from '../../shared/store/Product';

declare module '../../core/navigation/Routes' {
  interface Routes {
    Store: undefined;
    PhysicalGoodsDashboard: undefined;
    PhysicalGoodDetails: { itemNo: string } | undefined;
    AddressForm: { flowType: 'ADD' } | { flowType: 'UPDATE'; address: StoreAddress };
    /** Page that sells a gift card or a home-service plan. `type` is one of `Product.productTypes`. */
    VynStoreProduct: { type: ProductKind; itemNo: string; returnScreen?: string } | undefined;
    /**
     * Introduction to gift cards or home services. Customers who have already seen the introduction skip to the next
     * page.
     */
    VynStoreStories:
      | {
          storyType?: string;
          itemNo?: string;
          returnScreen?: string;
          /** True to show the introduction even if the customer has seen it. */
          ignoreSeen?: boolean;
          /** True if the customer wants to buy another home-service plan instead of using the current plan. */
          ignoreHistory?: boolean;
        }
      | undefined;
    /** Gift cards of a category. `category` is the category's code, or "all". */
    VynStoreVouchers: { category?: string; returnScreen?: string } | undefined;
    VouchersByCategory: Routes['VynStoreVouchers'];
    /** Search page for gift cards. If `searchedKey` is given, the search starts immediately. */
    VynStoreSearch: { searchedKey?: string; returnScreen?: string } | undefined;
    /** Explains how to use a home-service plan that the customer has bought. */
    HomeService: { itemNo: string; returnScreen?: string; redeemText?: string } | undefined;
    /** Other names of the `Store` tab, which links and push notifications use. */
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
