import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { CAMPAIGN_DATA } from '../../../core/records/CAMPAIGN_DATA';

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
  CAMPAIGN_DATA.isFirstBudget = true;
  navigation.navigate('BudgetBenefits');
}
