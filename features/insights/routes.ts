import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { BudgetChoice } from './budget/budgetQuestions';

/** What went by the card; a member of the family can be named, whose spends are shown alone. */
type CardSpends = { memberFilter?: string } | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    Analysis: CardSpends;
    card: CardSpends;
    UPITransactionList: undefined;
    BudgetBenefits: undefined;
    /** What is still to be answered. */
    BudgetGoalSpends: { budgetChoiceData: readonly BudgetChoice[] } | undefined;
    BudgetMonthlySpends: undefined;
    /** `toShowNotiAlert`: the budget was created just now. */
    BudgetSpendsPlanner: { toShowNotiAlert?: boolean } | undefined;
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
  BudgetBenefits: () => import('./budget/BudgetBenefits'),
  BudgetGoalSpends: noDeepLink(() => import('./budget/BudgetGoalSpends')),
  BudgetMonthlySpends: noDeepLink(() => import('./budget/BudgetMonthlySpends')),
  BudgetSpendsPlanner: () => import('./planner/BudgetSpendsPlanner'),
} satisfies FeatureRoutes;
