import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';
import type { Address } from '../../shared/store/goods/addresses';
import type { ProductKind } from '../../shared/store/Product';

declare module '../../core/navigation/Routes' {
  interface Routes {
    Store: OpenParams;
    PhysicalGoodsDashboard: undefined;
    PhysicalGoodDetails: { itemNo: string } | undefined;
    /** For a new address, or with one to correct. */
    AddressForm: { flowType: 'ADD' } | { flowType: 'UPDATE'; address: Address };
    /** One thing that the store sells: `type` is a word of `Product.productTypes`. */
    VynStoreProduct: { type: ProductKind; itemNo: string; returnScreen?: string } | undefined;
    VynStoreStories: OpenParams;
    /** Gift cards, by category. */
    VynStoreVouchers: OpenParams;
    /** What a home-service plan is good for. */
    HomeService: OpenParams;
    /** The tab `Store`, by other names that links, pushes and pages use. */
    Vouchers: undefined;
    VynStore: undefined;
  }
}

export const storeRoutes = {
  Store: notBuiltYet,
  PhysicalGoodsDashboard: () => import('./goods/PhysicalGoodsDashboard'),
  PhysicalGoodDetails: () => import('./goods/PhysicalGoodDetails'),
  AddressForm: noLink(() => import('./address/AddressForm')),
  VynStoreProduct: notBuiltYet,
  VynStoreStories: notBuiltYet,
  VynStoreVouchers: notBuiltYet,
  HomeService: notBuiltYet,
  Vouchers: () => import('./ToStore'),
  VynStore: () => import('./ToStore'),
} satisfies AreaRoutes;
