import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { PaidPurchase } from './PaidPurchase';

/** Page that the back button opens. Undefined for the previous page. */
interface Returning {
  returnScreen?: string;
}

declare module '../../core/navigation/Routes' {
  interface Routes {
    /**
     * Purchases and bill payments. `subCategory` is the category of bills that is selected first, a key of
     * `BBPS_CATEGORY_ENUMS`.
     */
    OrderHistory: (Returning & { isBillsSelected?: boolean; subCategory?: string }) | undefined;
    /** Details of an order. `kind` is the type of the product, see `TransactionDetailType.ts`. */
    VoucherOrderDetails: (Returning & { orderNo: string; kind?: string }) | undefined;
    /** Payment status of a gift card. */
    VoucherOrderStatus: (Returning & { data: PaidPurchase }) | undefined;
    /** Payment status of a home-service plan. */
    FacilitiesOrderStatus: (Returning & { data: PaidPurchase }) | undefined;
    FacilitiesOrderHistory: Returning | undefined;
    FacilitiesOrderDetails: (Returning & { orderNo: string }) | undefined;
  }
}

export const ordersRoutes = {
  OrderHistory: () => import('./history/OrderHistory'),
  VoucherOrderDetails: () => import('./details/VoucherOrderDetails'),
  VoucherOrderStatus: noDeepLink(() => import('./status/VoucherOrderStatus')),
  FacilitiesOrderStatus: noDeepLink(() => import('./status/FacilitiesOrderStatus')),
  FacilitiesOrderHistory: () => import('./plans/FacilitiesOrderHistory'),
  FacilitiesOrderDetails: () => import('./plans/FacilitiesOrderDetails'),
} satisfies FeatureRoutes;
