import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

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
  BBPSForm: notBuiltYet,
  BBPSPlans: notBuiltYet,
  BBPSPayment: notBuiltYet,
  BBPSBills: notBuiltYet,
  PaymentDashboard: notBuiltYet,
  PostpaidOperator: notBuiltYet,
  PostpaidRecharge: notBuiltYet,
  MobileRecharge: notBuiltYet,
  RechargeStart: notBuiltYet,
  SelectPlans: notBuiltYet,
  SelectCircle: notBuiltYet,
  SelectOperator: notBuiltYet,
} satisfies AreaRoutes;
