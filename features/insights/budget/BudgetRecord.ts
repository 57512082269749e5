import { recordWith } from '../../../core/errors/basicValidators';
import { booleanAt, idAt, objectsAt, stringAt, stringsAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';

export interface BudgetLimit {
  id?: string;
  /** "MASTER" for the limit of the whole month, "CATEGORY" for the limit of one spend category. */
  type?: string;
  amount: number;
  /** Spend category of the limit. Only the first code is used. */
  typeParticulars: { categoryCodes: readonly string[] };
  /** Amount that the customer has spent this month, in rupees and in percent of the limit. */
  customerStatus: { amountSpent: number; percentageSpent: number };
}

export interface BudgetRecord {
  /** False if the customer has no budget. */
  optIn: boolean;
  id?: string;
  /** The first limit is always the limit of the whole month, even if its `type` isn't "MASTER". */
  limits: readonly BudgetLimit[];
}

function limitOf(record: Record<string, unknown>): BudgetLimit {
  const amount = amountAt('amount', record) ?? 0;
  const amountSpent = amountAt('customerStatus.amountSpent', record) ?? 0;
  const share = amount > 0 ? Math.round((amountSpent / amount) * 1000) / 10 : 0;
  return {
    id: idAt('id', record),
    type: stringAt('type', record),
    amount,
    typeParticulars: { categoryCodes: stringsAt('typeParticulars.categoryCodes', record) ?? [] },
    customerStatus: {
      amountSpent,
      percentageSpent: amountAt('customerStatus.percentageSpent', record) ?? share,
    },
  };
}

export function budgetRecordOf(answer: unknown): BudgetRecord {
  const record = recordWith('optIn', 'limits')(answer);
  return {
    optIn: booleanAt('optIn', record) === true,
    id: idAt('id', record),
    limits: (objectsAt('limits', record) ?? []).map(limitOf),
  };
}
