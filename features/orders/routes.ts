import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { PaidPurchase } from './PaidPurchase';

/** `returnScreen` is the page that Back opens. Without `returnScreen`, Back opens the previous page. */
interface Returning {
  returnScreen?: string;
}

declare module '../../core/navigation/Routes' {
  interface Routes {
    /**
     * List of purchases. `isBillsSelected` opens the tab for bills, and `subCategory` selects a type of bill, for
     * example "MOBILE_PREPAID".
     */
    OrderHistory: (Returning & { isBillsSelected?: boolean; subCategory?: string }) | undefined;
    /** Page of any order, not only of gift cards. `kind` is the type of the order, see `TransactionDetailType.ts`. */
    VoucherOrderDetails: (Returning & { orderNo: string; kind?: string }) | undefined;
    /** Page that opens after the payment of a gift card. */
    VoucherOrderStatus: (Returning & { data: PaidPurchase }) | undefined;
    /** Page that opens after the payment of a home-service plan. */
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
