import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';

/** Opens the page that explains the benefits of a budget, where the customer can create one. */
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
