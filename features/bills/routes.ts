import { text } from '../../core/navigation/linkParams';
import { deepLink, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /**
     * Bill payments. `BBPSEntry` is always open below the other pages, so that the back button opens it after a
     * payment.
     */
    BillPayments: undefined;
    BBPSEntry: undefined;
    /** Billers of one category. `subCategory` is a key of `BBPS_CATEGORY_ENUMS`. */
    BBPSHome: { subCategory: string } | undefined;
    /** The pages of a bill payment have no parameters, because they share their data in `useBBPSStore`. */
    BBPSForm: undefined;
    BBPSPlans: undefined;
    BBPSPayment: undefined;
    BBPSBills: undefined;
    PostpaidRecharge: undefined;
    PostpaidOperator: undefined;
    /** Pages for recharging a prepaid mobile number. */
    MobileRecharge: undefined;
    RechargeStart: undefined;
    SelectPlans: undefined;
    SelectOperator: undefined;
    SelectCircle: undefined;
    PaymentDashboard: undefined;
  }
}

export const billsRoutes = {
  BillPayments: {
    hasHome: true,
    screens: {
      BBPSEntry: () => import('./bbps/BillsEntry'),
      BBPSHome: deepLink(() => import('./bbps/BBPSHome'), { subCategory: text }),
      BBPSForm: noDeepLink(() => import('./bbps/BBPSForm')),
      BBPSPlans: noDeepLink(() => import('./bbps/BBPSPlans')),
      BBPSPayment: noDeepLink(() => import('./payment/BBPSPayment')),
      BBPSBills: () => import('./past/BBPSBills'),
      PostpaidRecharge: () => import('./recharge/PostpaidRecharge'),
      PostpaidOperator: noDeepLink(() => import('./recharge/PostpaidOperator')),
    },
  },
  MobileRecharge: {
    hasHome: true,
    swipesBack: true,
    screens: {
      RechargeStart: () => import('./recharge/RechargeStart'),
      SelectPlans: noDeepLink(() => import('./recharge/SelectPlans')),
      SelectOperator: noDeepLink(() => import('./recharge/SelectOperator')),
      SelectCircle: noDeepLink(() => import('./recharge/SelectCircle')),
    },
  },
  PaymentDashboard: () => import('./hub/PaymentDashboard'),
} satisfies FeatureRoutes;
