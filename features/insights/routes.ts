import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { BudgetChoice } from './budget/budgetQuestions';

/** `memberFilter` is the id of a family member. The page then only shows the spends of this member. */
type CardSpends = { memberFilter?: string } | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    Analysis: CardSpends;
    card: CardSpends;
    UPITransactionList: undefined;
    BudgetBenefits: undefined;
    /** `budgetChoiceData` contains the questions that the customer hasn't answered yet. */
    BudgetGoalSpends: { budgetChoiceData: readonly BudgetChoice[] } | undefined;
    BudgetMonthlySpends: undefined;
    /** `toShowNotiAlert` is true if the customer has just created the budget. */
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
