import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    BBPSEntry: OpenParams;
    BBPSHome: OpenParams;
    BBPSForm: OpenParams;
    BBPSPlans: OpenParams;
    BBPSPayment: OpenParams;
    BBPSBills: OpenParams;
    PaymentDashboard: OpenParams;
    PostpaidOperator: OpenParams;
    PostpaidRecharge: OpenParams;
    MobileRecharge: OpenParams;
    RechargeStart: OpenParams;
    SelectPlans: OpenParams;
    SelectCircle: OpenParams;
    SelectOperator: OpenParams;
  }
}

export const billsRoutes = {
  BBPSEntry: notBuiltYet,
  BBPSHome: notBuiltYet,
  BBPSForm: noLink(notBuiltYet),
  BBPSPlans: noLink(notBuiltYet),
  BBPSPayment: noLink(notBuiltYet),
  BBPSBills: notBuiltYet,
  PaymentDashboard: notBuiltYet,
  PostpaidOperator: noLink(notBuiltYet),
  PostpaidRecharge: notBuiltYet,
  MobileRecharge: notBuiltYet,
  RechargeStart: notBuiltYet,
  SelectPlans: noLink(notBuiltYet),
  SelectCircle: noLink(notBuiltYet),
  SelectOperator: noLink(notBuiltYet),
} satisfies AreaRoutes;
