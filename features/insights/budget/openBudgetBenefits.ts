import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';

/** The way to a first budget. */
export function openBudgetBenefits(
  navigation: Pick<AppNavigator, 'navigate'>,
  calledFrom?: 'BudgetModal' | 'BudgetBanner',
): void {
  EventLogger.actionEvent({
    action: 'PlanSpends',
    pageName: 'AllTransactions',
    ...(calledFrom && { calledFrom }),
  });
  navigation.navigate('BudgetBenefits');
}
