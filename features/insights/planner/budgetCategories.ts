/*
 * Loads the spend categories that can have a limit and keeps them in a shared query. The validator
 * reduces the backend's answer to pairs of name and code. `getModalCateogires` fills the query and
 * handles a failed load itself, so its callers don't have to catch that error.
 */
import { listValidator } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { idAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createQuery } from '../../../core/requests/createQuery';
import { toast } from '../../../platform/toast';
import { BudgetApiService } from '../budget/BudgetApiService';
import { reportLost } from '../budget/budget';

export interface BudgetCategory {
  name: string;
  code: string;
}

/** Spend categories that can have a limit. */
export const budgetCategories = createQuery<BudgetCategory[]>({
  request: () =>
    new BudgetApiService(API_URLS.getBudgetCategory, {
      validator: (answer) =>
        listValidator(answer).flatMap((record) => {
          // A record without a name or code is dropped, because the empty array adds nothing to
          // the result of `flatMap`. One complete record and one without a code give a list of
          // one.
          const [name, code] = [stringAt('name', record), idAt('code', record)];
          return name && code ? [{ name, code }] : [];
        }),
    }).sendRequest(),
});

/** Loads the spend categories for the budget planner. If that fails, the customer can't add a limit. */
export async function getModalCateogires(): Promise<void> {
  try {
    await budgetCategories.ensureData();
  } catch (error) {
    // Errors with an HTTP status and expired sessions end here without a report or toast. Only
    // other errors get both.
    if (isSessionExpired(error) || httpStatusOf(error) !== undefined) return;
    reportLost(error, 'getModalCateogires in BudgetSpendsPlanner');
    toast.show('Something went wrong!', 'long');
  }
}
