import { text } from '../../core/navigation/linkParams';
import { type AreaRoutes, byLink, noLink } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** All bills. Its first page lies below each of the others, so that Back leads there from a paid one. */
    BillPayments: undefined;
    BBPSEntry: undefined;
    /** The billers of one category, of `BBPS_CATEGORY_ENUMS`. */
    BBPSHome: { subCategory: string } | undefined;
    /** The steps of a payment hand it on in `useBBPSStore`. */
    BBPSForm: undefined;
    BBPSPlans: undefined;
    BBPSPayment: undefined;
    BBPSBills: undefined;
    PostpaidRecharge: undefined;
    PostpaidOperator: undefined;
    /** The recharge of a prepaid number. */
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
      BBPSHome: byLink(() => import('./bbps/BBPSHome'), { subCategory: text }),
      BBPSForm: noLink(() => import('./bbps/BBPSForm')),
      BBPSPlans: noLink(() => import('./bbps/BBPSPlans')),
      BBPSPayment: noLink(() => import('./payment/BBPSPayment')),
      BBPSBills: () => import('./past/BBPSBills'),
      PostpaidRecharge: () => import('./recharge/PostpaidRecharge'),
      PostpaidOperator: noLink(() => import('./recharge/PostpaidOperator')),
    },
  },
  MobileRecharge: {
    hasHome: true,
    screens: {
      RechargeStart: () => import('./recharge/RechargeStart'),
      SelectPlans: noLink(() => import('./recharge/SelectPlans')),
      SelectOperator: noLink(() => import('./recharge/SelectOperator')),
      SelectCircle: noLink(() => import('./recharge/SelectCircle')),
    },
  },
  PaymentDashboard: () => import('./hub/PaymentDashboard'),
} satisfies AreaRoutes;
