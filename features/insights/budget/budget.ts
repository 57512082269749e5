import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { QuorvelError } from '../../../core/errors/QuorvelError';
import { statusOf } from '../../../core/errors/tellFailure';
import { API_URLS } from '../../../core/requests/API_URLS';
import type { RequestOptions } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import { makeChange } from '../../../core/requests/makeChange';
import { toast } from '../../../platform/toast';
import { BudgetApiService } from './BudgetApiService';
import { type BudgetLimit, type BudgetRecord, budgetRecordOf } from './BudgetRecord';
import { showToastBasedOnErrorEnum } from './showToastBasedOnErrorEnum';

/** The customer's budget, with what of it is spent. Every purchase changes it. */
export const budget = createReading({
  request: () => new BudgetApiService(API_URLS.getBudgetDetails, { validator: budgetRecordOf }).sendRequest(),
});

/** Each time the spends show: they may have used more of it. */
export async function followBudget(): Promise<void> {
  try {
    await budget.readAgain();
  } catch (error) {
    // A refusal hides the budget without a word.
    if (!isSessionExpired(error) && statusOf(error) === undefined) toast.show('Error in Service', 'long');
  }
}

/** Changes a limit. Answers whether it holds now, and says why where it doesn't. */
async function change(url: string, method: string, body: unknown): Promise<boolean> {
  const request: RequestOptions<BudgetRecord> = { method, body, validator: budgetRecordOf };
  const outcome = await makeChange(
    () => new BudgetApiService(url, request).sendRequest(),
    () => budget.readAgain(),
  );
  if (outcome.is === 'made') budget.change(() => outcome.answer);
  if (outcome.is === 'refused') tellRefusal(outcome.error);
  return outcome.is === 'made';
}

function tellRefusal(error: unknown): void {
  if (isSessionExpired(error)) return;
  if (statusOf(error) === 400 && error instanceof QuorvelError) showToastBasedOnErrorEnum(error.name);
  else toast.show('Something went wrong!', 'long');
}

/** `amount` goes out as it was typed. */
export const updateLimit = ({ id }: BudgetLimit, amount: string): Promise<boolean> =>
  change(API_URLS.updateBudgetAmount, 'PATCH', {
    budgetId: budget.known()?.id,
    budgetLimitId: id,
    amounts: { amount },
  });

/** A limit for a category that has none yet. */
export const postCategoryBudgetAmount = (code: string, amount: string): Promise<boolean> =>
  change(`${API_URLS.post_budget_category_limit}/${budget.known()?.id}`, 'POST', [
    { type: 'CATEGORY', typeParticulars: { categoryCodes: [code] }, amount },
  ]);

const EXISTS = 'OP003';

/** Creates the budget. Answers the whole of it, or nothing and says why. */
export async function createBudget(amount: string): Promise<BudgetRecord | undefined> {
  const body = { limits: [{ type: 'MASTER', amount }] };
  const outcome = await makeChange(
    () => new BudgetApiService(API_URLS.createBudget, { method: 'POST', body }).sendRequest(),
    () => budget.readAgain(),
  );
  if (outcome.is === 'unknown') return outcome.holds?.optIn ? outcome.holds : undefined;
  const exists =
    outcome.is === 'made' || (outcome.error instanceof QuorvelError && outcome.error.name === EXISTS);
  if (!exists) {
    if (!isSessionExpired(outcome.error)) toast.show('Something went wrong!', 'long');
    return undefined;
  }
  try {
    const created = await budget.readAgain();
    if (created.limits.length > 0) return created;
  } catch (error) {
    if (isSessionExpired(error)) return undefined;
  }
  toast.show('Something went wrong!', 'long');
  return undefined;
}
