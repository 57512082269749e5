import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';

/** Opens the first page for creating a budget. */
export function openBudgetBenefits(
  navigation: Pick<AppNavigation, 'navigate'>,
  calledFrom?: 'BudgetModal' | 'BudgetBanner',
): void {
  EventLogger.actionEvent({
    action: 'PlanSpends',
    pageName: 'AllTransactions',
    ...(calledFrom && { calledFrom }),
  });
  navigation.navigate('BudgetBenefits');
}
