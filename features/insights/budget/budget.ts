import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { QuorvelError } from '../../../core/errors/QuorvelError';
import { statusOf } from '../../../core/errors/tellFailure';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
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

/** Of a request that got no answer, or none that can be used. */
export const reportLost = (error: unknown, asker: string): void =>
  sendErrorToFirebase(`Response ${statusOf(error) ?? 'none'} in ${asker}`);

const tellWrong = () => toast.show('Something went wrong!', 'long');

function tellRefusal(error: unknown): void {
  if (isSessionExpired(error)) return;
  if (statusOf(error) === 400 && error instanceof QuorvelError) showToastBasedOnErrorEnum(error.name);
  else tellWrong();
}

interface Change {
  url: string;
  method: string;
  body: unknown;
  /** Names it in a crash report. */
  name: string;
  /** Whether that limit is as it was asked for. */
  isMade: (limit: BudgetLimit) => boolean;
}

/** Answers whether the change holds now, and says why where it doesn't. */
async function change({ url, method, body, name, isMade }: Change): Promise<boolean> {
  const outcome = await makeChange(
    () => new BudgetApiService(url, { method, body, validator: budgetRecordOf }).sendRequest(),
    () => budget.readAgain(),
  );
  if (outcome.is === 'made') {
    budget.change(() => outcome.answer);
    return true;
  }
  if (outcome.is === 'refused') {
    tellRefusal(outcome.error);
    return false;
  }
  reportLost(outcome.error, `${name} in BudgetSpendsPlanner`);
  const holds = outcome.holds?.limits.some(isMade);
  if (holds === false) tellWrong();
  return holds === true;
}

/** `amount` goes out as it was typed. */
export const updateLimit = ({ id, type }: BudgetLimit, amount: string): Promise<boolean> =>
  change({
    url: API_URLS.updateBudgetAmount,
    method: 'PATCH',
    body: { budgetId: budget.known()?.id, budgetLimitId: id, amounts: { amount } },
    name: type === 'CATEGORY' ? 'updateCategoryBudget' : 'updateBudget',
    isMade: (limit) => limit.id === id && limit.amount === Number(amount),
  });

/** A limit for a category that has none yet. */
export const postCategoryBudgetAmount = (code: string, amount: string): Promise<boolean> =>
  change({
    url: `${API_URLS.post_budget_category_limit}/${budget.known()?.id}`,
    method: 'POST',
    body: [{ type: 'CATEGORY', typeParticulars: { categoryCodes: [code] }, amount }],
    name: 'postCategoryBudgetAmount',
    isMade: ({ typeParticulars }) => typeParticulars.categoryCodes.includes(code),
  });

const hasLimits = ({ limits }: BudgetRecord) => limits.length > 0;

/** There is a budget already: only its details are missing. */
const isExisting = (error: unknown) => error instanceof QuorvelError && error.name === 'OP003';

/** Creates the budget. Answers the whole of it, or nothing and says why. */
export async function createBudget(amount: string): Promise<BudgetRecord | undefined> {
  const body = { limits: [{ type: 'MASTER', amount }] };
  const outcome = await makeChange(
    () => new BudgetApiService(API_URLS.createBudget, { method: 'POST', body }).sendRequest(),
    () => budget.readAgain(),
  );
  if (outcome.is === 'unknown') {
    const { holds } = outcome;
    reportLost(outcome.error, 'updateBudget in BudgetMonthlySpends');
    if (holds && !hasLimits(holds)) tellWrong();
    return holds && hasLimits(holds) ? holds : undefined;
  }
  if (outcome.is === 'refused' && !isExisting(outcome.error)) {
    if (!isSessionExpired(outcome.error)) tellWrong();
    return undefined;
  }
  try {
    const created = await budget.readAgain();
    if (hasLimits(created)) return created;
  } catch (error) {
    if (isSessionExpired(error)) return undefined;
    if (statusOf(error) === undefined) {
      reportLost(error, 'getBudgetDetails in BudgetMonthlySpends');
      toast.show('Error in Service', 'long');
      return undefined;
    }
  }
  tellWrong();
  return undefined;
}
