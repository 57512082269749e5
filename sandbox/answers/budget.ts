/*
 * Keeps a list of limits for a person, with the month's total first, and works out the amounts
 * spent from the person's transactions whenever a record is built. An empty list means that there
 * is no budget, so createBudget has to succeed before a limit can be changed or added. The
 * handlers for those two steps compare the budget id in the request with the one from recordOf,
 * and refuse a category limit above the total. Limits are compared one by one, so together they
 * may exceed it: Sudha starts with 12000 and 15000 under a total of 20000.
 */
import { categoryCodeEnum } from '../../features/insights/budget/categoryCodeEnum';
import { on, reply } from '../handlers';
import { pictureAddress } from '../pictures';
import { paise } from '../records/bill';
import { daysFromNow } from '../records/dates';
import type { Person } from '../records/person';
import { isSpend } from '../records/transaction';
import { perPerson } from '../state';

// Simulates the backend endpoints for monthly budgets: the total budget, budgets for categories, and the amounts
// already spent.

interface Limit {
  id: string;
  /** Category code. Undefined for the total budget of the month. */
  code?: string;
  /**
   * In rupees, the same unit as the result of spentThisMonth, because recordOf divides one by the
   * other.
   */
  amount: number;
}

/**
 * The id depends on the code alone, such as l-FND01, or l-month for the total. It identifies a
 * limit only as long as a person has no two limits with the same code.
 */
const limitOf = (amount: number, code?: string): Limit => ({ id: `l-${code ?? 'month'}`, amount, code });

/**
 * Functions instead of plain arrays, so that each call creates new limit objects.
 * updateBudgetAmount changes such objects in place, which would otherwise alter these starting
 * values.
 */
const firstLimits: Readonly<Record<string, () => Limit[]>> = {
  asha: () => [limitOf(30000), limitOf(5000, 'FND01'), limitOf(4000, 'GRO01')],
  // The purchases that the test customer Sudha has made today exceed these budgets.
  sudha: () => [limitOf(20000), limitOf(12000, 'SHO01'), limitOf(15000, 'JNW01')],
};

const budgetOf = perPerson((person) => ({
  /** The first element is always the total budget of the month. */
  limits: firstLimits[person.name]?.() ?? [],
  answered: new Set<string>(),
}));

/**
 * Adds in paise and divides once at the end, which keeps fractions of a rupee from collecting
 * rounding errors: 10.10 and 20.20 give 1010 + 2020 = 3030, then 30.3. Without a code, spending in
 * every category counts.
 */
function spentThisMonth(person: Person, code?: string): number {
  const month = daysFromNow(0).slice(0, 7);
  return (
    person.transactions
      .filter((each) => isSpend(each) && each.transactionDateTime.startsWith(month))
      .filter(({ category }) => code === undefined || category === categoryCodeEnum[code])
      .reduce((sum, { amount }) => sum + paise(amount), 0) / 100
  );
}

function recordOf(person: Person) {
  const { limits } = budgetOf(person);
  // This record has no id, which is why the handlers that compare ids also refuse a person without
  // a budget.
  if (limits.length === 0) return { optIn: false };
  return {
    optIn: true,
    id: `b-${person.customerNo}`,
    limits: limits.map(({ id, code, amount }) => {
      // The percentage below keeps one decimal: 1234 of 5000 gives 246.8, rounded to 247, then
      // 24.7. It goes above 100 when the limit is exceeded.
      const amountSpent = spentThisMonth(person, code);
      return {
        id,
        type: code ? 'CATEGORY' : 'MASTER',
        amount,
        typeParticulars: code ? { categoryCodes: [code] } : {},
        customerStatus: { amountSpent, percentageSpent: Math.round((amountSpent / amount) * 1000) / 10 },
      };
    }),
  };
}

const refuse = (code: string) => reply(400, { error: { code } });

on('getBudgetDetails', 'GET', ({ person }) => recordOf(person));

interface NewBudget {
  limits: { type: string; amount: string | number }[];
}
on<NewBudget>('createBudget', 'POST', ({ person, body }) => {
  const budget = budgetOf(person);
  // Has to come before the assignment below, which would replace the category limits along with
  // the total.
  if (budget.limits.length > 0) return refuse('OP003');
  const amount = Number(body.limits[0]?.amount);
  // A missing or unreadable amount becomes NaN, which fails every comparison. The negated test
  // refuses it, while `amount <= 0` would let it through.
  if (!(amount > 0)) return refuse('OP001');
  budget.limits = [limitOf(amount)];
  return {};
});

interface ChangedLimit {
  budgetId: string;
  budgetLimitId: string;
  amounts: { amount: string };
}
on<ChangedLimit>('updateBudgetAmount', 'PATCH', ({ person, body }) => {
  // `month` is undefined without a budget. `changed` then stays undefined too, and the first check
  // returns before `month.amount` is read.
  const [month, ...others] = budgetOf(person).limits;
  const changed = [month, ...others].find((each) => each?.id === body.budgetLimitId);
  const amount = Number(body.amounts.amount);
  if (!changed || body.budgetId !== recordOf(person).id || !(amount > 0)) return refuse('OP002');
  if (changed !== month && amount > month.amount) return refuse('OP005');
  // Asha's first total can be lowered to 5000 but not to 4999, because her limit for FND01 is
  // 5000.
  if (changed === month && others.some((each) => each.amount > amount)) return refuse('OP006');
  changed.amount = amount;
  return recordOf(person);
});

type NewLimits = { typeParticulars: { categoryCodes: string[] }; amount: string }[];
on<NewLimits>('post_budget_category_limit', 'POST', ({ person, tail, body: [added] }) => {
  const { limits } = budgetOf(person);
  const [code] = added.typeParticulars.categoryCodes;
  const amount = Number(added.amount);
  // Also covers an empty list, so `limits[0]` exists further down.
  if (tail !== recordOf(person).id || !(amount > 0)) return refuse('OP002');
  // Looks at own keys only, as a plain lookup would also find inherited names such as toString.
  if (!Object.hasOwn(categoryCodeEnum, code)) return refuse('OP004');
  if (limits.some((each) => each.code === code)) return refuse('OP003');
  if (amount > limits[0].amount) return refuse('OP005');
  limits.push(limitOf(amount, code));
  return recordOf(person);
});

on('getBudgetCategory', 'GET', () =>
  Object.entries(categoryCodeEnum).map(([code, name]) => ({ name, code })),
);

const questions = [
  {
    choiceUUId: 'goal',
    type: 'SINGLE_SELECT_RADIO',
    displayText: 'What do you want your budget to do for you?',
    options: ['Save more each month', 'Know where my money goes', 'Pay my bills on time'],
  },
  {
    choiceUUId: 'watch',
    type: 'MULTIPLE_SELECT',
    displayText: 'Where do you spend more than you would like?',
    options: ['Eating out', 'Shopping', 'Travel', 'Subscriptions'],
  },
];
on('getBudgetChoice', 'GET', ({ person, headers }) => ({
  choices: questions.map(({ options, ...question }, index) => ({
    ...question,
    title: 'Your goals',
    subtitle: `Question ${index + 1} of ${questions.length}`,
    icon: pictureAddress(headers.get('host'), 'icons/insert-chart-blue'),
    selections: options.map((text, place) => ({
      choiceSelectionUUId: `${question.choiceUUId}-${place + 1}`,
      displayText: text,
      label: text,
    })),
    metaData: { submitButtonText: index === 0 ? 'Next' : 'Done' },
    customerStatus: { recorded: budgetOf(person).answered.has(question.choiceUUId) },
  })),
}));
// Stores only that the question was answered, not which options were selected. Answering again
// changes nothing, because the ids are in a set.
on<{ choiceUuid: string; selectionUUIds: string[] }>('addBudgetChoice', 'POST', ({ person, body }) => {
  const asked = questions.find(({ choiceUUId }) => choiceUUId === body.choiceUuid);
  if (!asked || body.selectionUUIds.length === 0) return reply(400);
  budgetOf(person).answered.add(asked.choiceUUId);
  return {};
});
