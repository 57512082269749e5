import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

/** What went by the card; a member of the family can be named, whose spends are shown alone. */
type CardSpends = { memberFilter?: string } | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    Analysis: CardSpends;
    card: CardSpends;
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
      card: () => import('./spends/DashBoardAnalysis'),
      UPITransactionList: () => import('./upiHistory/UPITransactionList'),
    },
    bar: () => import('./AnalysisTabBar'),
  },
  BudgetBenefits: notBuiltYet,
  BudgetGoalSpends: noLink(notBuiltYet),
  BudgetMonthlySpends: notBuiltYet,
  BudgetSpendsPlanner: notBuiltYet,
} satisfies AreaRoutes;
