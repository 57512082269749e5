import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { PaidPurchase } from './PaidPurchase';

/** Where Back leads, if not to the page before. */
interface Returning {
  returnScreen?: string;
}

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** `subCategory`: the kind of bills that it begins with, of `BBPS_CATEGORY_ENUMS`. */
    OrderHistory: (Returning & { isBillsSelected?: boolean; subCategory?: string }) | undefined;
    /** `kind`: what was bought, see `TransactionDetailType.ts`. */
    VoucherOrderDetails: (Returning & { orderNo: string; kind?: string }) | undefined;
    /** How the payment of a gift card has ended. */
    VoucherOrderStatus: (Returning & { data: PaidPurchase }) | undefined;
    /** The same of a home-service plan. */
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
