import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    SubscriptionDashboard: OpenParams;
    SubscriptionDetails: OpenParams;
    SubscriptionHistory: OpenParams;
    VorEdovDashboard: OpenParams;
    VorEdovHistory: OpenParams;
    PlanDetails: OpenParams;
    AllSubscriptions: OpenParams;
    SubscriptionPlans: OpenParams;
    SubscriptionPayment: OpenParams;
  }
}

export const subscriptionsRoutes = {
  SubscriptionDashboard: notBuiltYet,
  SubscriptionDetails: noLink(notBuiltYet),
  SubscriptionHistory: noLink(notBuiltYet),
  VorEdovDashboard: notBuiltYet,
  VorEdovHistory: notBuiltYet,
  PlanDetails: noLink(notBuiltYet),
  AllSubscriptions: notBuiltYet,
  SubscriptionPlans: notBuiltYet,
  SubscriptionPayment: noLink(notBuiltYet),
} satisfies AreaRoutes;
