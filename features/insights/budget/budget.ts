import { recordValidator } from '../../../core/errors/basicValidators';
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

/** Reads the customer's budget. If the customer has none, the response can be empty or `null`. */
function ownBudgetOf(answer: unknown): BudgetRecord {
  const record = recordValidator(answer ?? {});
  return budgetRecordOf(Object.keys(record).length > 0 ? record : { optIn: false });
}

/** Customer's budget, and how much of it is spent. Each purchase makes this data outdated. */
export const budget = createQuery({
  request: () => new BudgetApiService(API_URLS.getBudgetDetails, { validator: ownBudgetOf }).sendRequest(),
});

/**
 * Refetches the budget when the customer returns to the spending analysis, because a purchase may have used more of the
 * budget.
 */
export async function followBudget(): Promise<void> {
  try {
    await budget.refetch();
  } catch (error) {
    // Shows a toast only if there was no response. If the backend has refused the request, the page appears without the
    // budget.
    if (!isSessionExpired(error) && httpStatusOf(error) === undefined) toast.show('Error in Service', 'long');
  }
}

/** Reports a request that failed without a usable response. `asker` is the name of the request in the error report. */
export const reportLost = (error: unknown, asker: string): void =>
  sendErrorToFirebase(`Response ${httpStatusOf(error) ?? 'none'} in ${asker}`);

const tellWrong = () => toast.show('Something went wrong!', 'long');

function tellRefusal(error: unknown): void {
  if (isSessionExpired(error)) return;
  if (httpStatusOf(error) === 400 && error instanceof QuorvelError) showToastBasedOnErrorEnum(error.name);
  else tellWrong();
}

/** Sends a request and rethrows its error. Also sends an error report, unless the backend has refused the request. */
const reported = <Answer>(request: BudgetApiService<Answer>, asker: string): Promise<Answer> =>
  request.sendRequest().catch((error) => {
    if (!isRefusal(error)) reportLost(error, asker);
    throw error;
  });

/**
 * Toast texts for a change whose response was lost. The app shows one of them when it has found out whether the change
 * was saved.
 */
const textsFor = (what: string) => ({ made: `${what} has been updated`, notMade: `${what} was not updated` });

interface Change {
  url: string;
  method: string;
  body: unknown;
  /** Name of the request in an error report. */
  name: string;
  /** Code of the spend category. Undefined for the limit of the whole month. */
  code?: string;
  /** Returns true if the limit already has the new value. Used if the response was lost. */
  isMade: (limit: BudgetLimit) => boolean;
}

/**
 * Saves the limit for a spend category or for the whole month. Returns true if the backend has saved the limit.
 * Otherwise shows the reason in a toast and returns false.
 */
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

/** Changes the amount of a limit. `amount` is the text that the customer has typed. */
export const updateLimit = ({ id, type, typeParticulars }: BudgetLimit, amount: string): Promise<boolean> =>
  change({
    url: API_URLS.updateBudgetAmount,
    method: 'PATCH',
    body: { budgetId: budget.getData()?.id, budgetLimitId: id, amounts: { amount } },
    name: type === 'CATEGORY' ? 'updateCategoryBudget' : 'updateBudget',
    code: typeParticulars.categoryCodes[0],
    isMade: (limit) => limit.id === id && limit.amount === Number(amount),
  });

/** Adds a limit for a spend category that has no limit yet. */
export const postCategoryBudgetAmount = (code: string, amount: string): Promise<boolean> =>
  change({
    url: `${API_URLS.post_budget_category_limit}/${budget.getData()?.id}`,
    method: 'POST',
    body: [{ type: 'CATEGORY', typeParticulars: { categoryCodes: [code] }, amount }],
    name: 'postCategoryBudgetAmount',
    code,
    isMade: (limit) => limit.typeParticulars.categoryCodes.includes(code) && limit.amount === Number(amount),
  });

/** Returns true if the backend refused a new budget because the customer already has one. */
const isExisting = (error: unknown) => error instanceof QuorvelError && error.name === 'OP003';

/**
 * Creates the monthly budget, or changes the amount if the customer already has a budget. Returns the budget. If that
 * fails, shows the reason in a toast and returns undefined.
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
