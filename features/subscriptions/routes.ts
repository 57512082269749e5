import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';
import type { CardMandate } from '../../shared/subscriptions/mandates/CardMandate';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** A notification says "PN": the list is read anew. */
    SubscriptionDashboard: { calledFrom?: string } | undefined;
    SubscriptionDetails: { item: CardMandate } | undefined;
    SubscriptionHistory: { item: CardMandate } | undefined;
    VorEdovDashboard: OpenParams;
    VorEdovHistory: OpenParams;
    PlanDetails: OpenParams;
    AllSubscriptions: OpenParams;
    SubscriptionPlans: OpenParams;
    SubscriptionPayment: OpenParams;
  }
}

export const subscriptionsRoutes = {
  SubscriptionDashboard: () => import('./mandates/dashboard/SubscriptionDashboard'),
  SubscriptionDetails: noLink(() => import('./mandates/details/SubscriptionDetails')),
  SubscriptionHistory: noLink(() => import('./mandates/details/SubscriptionHistory')),
  VorEdovDashboard: notBuiltYet,
  VorEdovHistory: notBuiltYet,
  PlanDetails: noLink(notBuiltYet),
  AllSubscriptions: notBuiltYet,
  SubscriptionPlans: notBuiltYet,
  SubscriptionPayment: noLink(notBuiltYet),
} satisfies AreaRoutes;
