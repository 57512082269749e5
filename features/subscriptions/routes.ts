import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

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
  SubscriptionDetails: notBuiltYet,
  SubscriptionHistory: notBuiltYet,
  VorEdovDashboard: notBuiltYet,
  VorEdovHistory: notBuiltYet,
  PlanDetails: notBuiltYet,
  AllSubscriptions: notBuiltYet,
  SubscriptionPlans: notBuiltYet,
  SubscriptionPayment: notBuiltYet,
} satisfies AreaRoutes;
