import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    Analysis: OpenParams;
    /** What went by the card. */
    card: OpenParams;
    UPITransactionList: undefined;
    BudgetBenefits: OpenParams;
    BudgetGoalSpends: OpenParams;
    BudgetMonthlySpends: OpenParams;
    BudgetSpendsPlanner: OpenParams;
  }
}

export const insightsRoutes = {
  Analysis: {
    screens: {
      card: notBuiltYet,
      UPITransactionList: () => import('./upiHistory/UPITransactionList'),
    },
    bar: () => import('./AnalysisTabBar'),
  },
  BudgetBenefits: notBuiltYet,
  BudgetGoalSpends: noLink(notBuiltYet),
  BudgetMonthlySpends: notBuiltYet,
  BudgetSpendsPlanner: notBuiltYet,
} satisfies AreaRoutes;
