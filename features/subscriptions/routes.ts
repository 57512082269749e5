/*
 * Declares the parameters of each screen of this feature and maps its route name to the module
 * that draws it. An import runs only when its function is called, so the code of a screen is
 * loaded on demand.
 */
import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { CardMandate } from '../../shared/subscriptions/mandates/CardMandate';
import type { PlanIds } from './pass/Plan';

/**
 * Merges these routes into the `Routes` interface of the core, so the core doesn't have to import
 * this feature.
 */
declare module '../../core/navigation/Routes' {
  interface Routes {
    /** `calledFrom` is "PN" if a push notification opens the page, which then refetches the list. */
    SubscriptionDashboard: { calledFrom?: string } | undefined;
    /**
     * The parameters may be undefined, so the screen has to cope with being opened without an
     * item.
     */
    SubscriptionDetails: { item: CardMandate; transition: 'slideBottom' } | undefined;
    SubscriptionHistory: { item: CardMandate } | undefined;
    VorEdovDashboard: undefined;
    VorEdovHistory: undefined;
    /** `benefitIndex` is the index of the benefit that is shown first. */
    PlanDetails: (PlanIds & { benefitIndex?: number }) | undefined;
    AllSubscriptions: undefined;
    SubscriptionPlans: undefined;
    SubscriptionPayment: undefined;
  }
}

/**
 * `satisfies` checks the table but keeps its exact keys in the type, which an annotation would
 * widen.
 */
export const subscriptionsRoutes = {
  SubscriptionDashboard: () => import('./mandates/dashboard/SubscriptionDashboard'),
  SubscriptionDetails: noDeepLink(() => import('./mandates/details/SubscriptionDetails')),
  SubscriptionHistory: noDeepLink(() => import('./mandates/details/SubscriptionHistory')),
  VorEdovDashboard: () => import('./pass/VorEdovDashboard'),
  VorEdovHistory: () => import('./pass/VorEdovHistory'),
  PlanDetails: noDeepLink(() => import('./pass/PlanDetails')),
  AllSubscriptions: () => import('./merchant/AllSubscriptions'),
  SubscriptionPlans: () => import('./merchant/SubscriptionPlans'),
  SubscriptionPayment: noDeepLink(() => import('./merchant/SubscriptionPayment')),
} satisfies FeatureRoutes;
