import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    Analysis: OpenParams;
    BudgetBenefits: OpenParams;
    BudgetGoalSpends: OpenParams;
    BudgetMonthlySpends: OpenParams;
    BudgetSpendsPlanner: OpenParams;
  }
}

export const insightsRoutes = {
  Analysis: notBuiltYet,
  BudgetBenefits: notBuiltYet,
  BudgetGoalSpends: noLink(notBuiltYet),
  BudgetMonthlySpends: notBuiltYet,
  BudgetSpendsPlanner: notBuiltYet,
} satisfies AreaRoutes;
