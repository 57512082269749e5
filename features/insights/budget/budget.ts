import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { QuorvelError } from '../../../core/errors/QuorvelError';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createQuery } from '../../../core/requests/createQuery';
import { isRefusal } from '../../../core/requests/isRefusal';
import { sendNewest } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import { BudgetApiService } from './BudgetApiService';
import { type BudgetLimit, type BudgetRecord, budgetRecordOf } from './BudgetRecord';
import { categoryCodeEnum } from './categoryCodeEnum';
import { showToastBasedOnErrorEnum } from './showToastBasedOnErrorEnum';

/** The customer's budget, with what of it is spent. Every purchase changes it. */
export const budget = createQuery({
  request: () => new BudgetApiService(API_URLS.getBudgetDetails, { validator: budgetRecordOf }).sendRequest(),
});

/** Each time the spends show: they may have used more of it. */
export async function followBudget(): Promise<void> {
  try {
    await budget.refetch();
  } catch (error) {
    // A refusal hides the budget without a word.
    if (!isSessionExpired(error) && httpStatusOf(error) === undefined) toast.show('Error in Service', 'long');
  }
}

/** Of a request that got no answer, or none that can be used. */
export const reportLost = (error: unknown, asker: string): void =>
  sendErrorToFirebase(`Response ${httpStatusOf(error) ?? 'none'} in ${asker}`);

const tellWrong = () => toast.show('Something went wrong!', 'long');

function tellRefusal(error: unknown): void {
  if (isSessionExpired(error)) return;
  if (httpStatusOf(error) === 400 && error instanceof QuorvelError) showToastBasedOnErrorEnum(error.name);
  else tellWrong();
}

/** A crash report names the request that got no answer. */
const reported = <Answer>(request: BudgetApiService<Answer>, asker: string): Promise<Answer> =>
  request.sendRequest().catch((error) => {
    if (!isRefusal(error)) reportLost(error, asker);
    throw error;
  });

/** What a customer reads who was told that nobody knows yet. */
const textsFor = (what: string) => ({ made: `${what}: updated`, notMade: `${what}: not updated` });

interface Change {
  url: string;
  method: string;
  body: unknown;
  /** Names it in a crash report. */
  name: string;
  /** The category whose limit it is; none for the whole month's. */
  code?: string;
  /** Whether that limit is as it was asked for. */
  isMade: (limit: BudgetLimit) => boolean;
}

/** Returns whether the change holds now, and says why where it doesn't. */
async function change({ url, method, body, name, code, isMade }: Change): Promise<boolean> {
  const sent = await sendNewest({
    id: `budget ${code}`,
    send: () =>
      reported(
        new BudgetApiService(url, { method, body, validator: budgetRecordOf }),
        `${name} in BudgetSpendsPlanner`,
      ),
    async find() {
      const holds = await budget.refetch();
      return holds.limits.some(isMade) ? holds : undefined;
    },
    texts: textsFor(code ? `Your budget for ${categoryCodeEnum[code] ?? 'Others'}` : 'Your monthly budget'),
  });
  if (sent.is === 'made') budget.setData(sent.made);
  if (sent.is === 'refused') tellRefusal(sent.error);
  return sent.is === 'made';
}

/** `amount` goes out as it was typed. */
export const updateLimit = ({ id, type, typeParticulars }: BudgetLimit, amount: string): Promise<boolean> =>
  change({
    url: API_URLS.updateBudgetAmount,
    method: 'PATCH',
    body: { budgetId: budget.getData()?.id, budgetLimitId: id, amounts: { amount } },
    name: type === 'CATEGORY' ? 'updateCategoryBudget' : 'updateBudget',
    code: typeParticulars.categoryCodes[0],
    isMade: (limit) => limit.id === id && limit.amount === Number(amount),
  });

/** A limit for a category that has none yet. */
export const postCategoryBudgetAmount = (code: string, amount: string): Promise<boolean> =>
  change({
    url: `${API_URLS.post_budget_category_limit}/${budget.getData()?.id}`,
    method: 'POST',
    body: [{ type: 'CATEGORY', typeParticulars: { categoryCodes: [code] }, amount }],
    name: 'postCategoryBudgetAmount',
    code,
    isMade: (limit) => limit.typeParticulars.categoryCodes.includes(code) && limit.amount === Number(amount),
  });

/** There is a budget already. */
const isExisting = (error: unknown) => error instanceof QuorvelError && error.name === 'OP003';

/**
 * Sets the month's budget, whether there is one already or not. Returns the whole of it, or nothing and says why.
 */
export async function createBudget(amount: string): Promise<BudgetRecord | undefined> {
  const body = { limits: [{ type: 'MASTER', amount }] };
  const sent = await sendNewest({
    id: 'first budget',
    send: () =>
      reported(
        new BudgetApiService(API_URLS.createBudget, { method: 'POST', body, validator: () => true }),
        'updateBudget in BudgetMonthlySpends',
      ),
    find: async () => (await budget.refetch()).limits[0]?.amount === Number(amount) || undefined,
    onEnd: budget.invalidate,
    texts: textsFor('Your monthly budget'),
  });
  if (sent.is === 'unknown') return undefined;
  if (sent.is === 'refused' && !isExisting(sent.error)) {
    if (!isSessionExpired(sent.error)) tellWrong();
    return undefined;
  }
  try {
    const holds = await budget.ensureData();
    const [month] = holds.limits;
    if (month && sent.is === 'made') return holds;
    if (month) return (await updateLimit(month, amount)) ? budget.getData() : undefined;
  } catch (error) {
    if (isSessionExpired(error)) return undefined;
    if (httpStatusOf(error) === undefined) {
      reportLost(error, 'getBudgetDetails in BudgetMonthlySpends');
      toast.show('Error in Service', 'long');
      return undefined;
    }
  }
  tellWrong();
  return undefined;
}
