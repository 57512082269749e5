import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';
import type { CardMandate } from '../../shared/subscriptions/mandates/CardMandate';
import type { PlanIds } from './pass/Plan';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** A notification says "PN": the list is read anew. */
    SubscriptionDashboard: { calledFrom?: string } | undefined;
    SubscriptionDetails: { item: CardMandate } | undefined;
    SubscriptionHistory: { item: CardMandate } | undefined;
    VorEdovDashboard: undefined;
    VorEdovHistory: undefined;
    /** `benefitIndex`: which benefit shows first. */
    PlanDetails: (PlanIds & { benefitIndex?: number }) | undefined;
    AllSubscriptions: OpenParams;
    SubscriptionPlans: OpenParams;
    SubscriptionPayment: OpenParams;
  }
}

export const subscriptionsRoutes = {
  SubscriptionDashboard: () => import('./mandates/dashboard/SubscriptionDashboard'),
  SubscriptionDetails: noLink(() => import('./mandates/details/SubscriptionDetails')),
  SubscriptionHistory: noLink(() => import('./mandates/details/SubscriptionHistory')),
  VorEdovDashboard: () => import('./pass/VorEdovDashboard'),
  VorEdovHistory: () => import('./pass/VorEdovHistory'),
  PlanDetails: noLink(() => import('./pass/PlanDetails')),
  AllSubscriptions: notBuiltYet,
  SubscriptionPlans: notBuiltYet,
  SubscriptionPayment: noLink(notBuiltYet),
} satisfies AreaRoutes;
