import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';

/** The way to a first budget. */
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
