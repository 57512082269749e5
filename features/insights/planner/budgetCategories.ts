import { listValidator } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { statusOf } from '../../../core/errors/tellFailure';
import { idAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createReading } from '../../../core/requests/createReading';
import { toast } from '../../../platform/toast';
import { BudgetApiService } from '../budget/BudgetApiService';
import { reportLost } from '../budget/budget';

export interface BudgetCategory {
  name: string;
  code: string;
}

/** The categories that can have a limit of their own. */
export const budgetCategories = createReading<BudgetCategory[]>({
  request: () =>
    new BudgetApiService(API_URLS.getBudgetCategory, {
      validator: (answer) =>
        listValidator(answer).flatMap((record) => {
          const [name, code] = [textAt('name', record), idAt('code', record)];
          return name && code ? [{ name, code }] : [];
        }),
    }).sendRequest(),
});

/** For the planner, which shows no categories where they can't be had. */
export async function getModalCateogires(): Promise<void> {
  try {
    await budgetCategories.get();
  } catch (error) {
    if (isSessionExpired(error) || statusOf(error) !== undefined) return;
    reportLost(error, 'getModalCateogires in BudgetSpendsPlanner');
    toast.show('Something went wrong!', 'long');
  }
}
