import { required } from '../../core/errors/basicValidators';
import { services } from '../../core/errors/QuorvelError';
import { numberAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import type { SessionRecord } from '../../core/session/SessionRecord';
import { billQueries, firstBillQueries } from './billQueries';

export interface Balances {
  creditLimit: number;
  /** Amount that the customer has spent with the card and not paid yet. */
  totalBalance: number;
  availableBalance: number;
  /** Monthly spending limit of a member with an add-on card. */
  monthlyAmountLimit?: number;
}

function balancesValidator(answer: unknown): Balances {
  const amount = (name: keyof Balances) => required(numberAt(name, answer), name);
  return {
    creditLimit: amount('creditLimit'),
    totalBalance: amount('totalBalance'),
    availableBalance: amount('availableBalance'),
    monthlyAmountLimit: numberAt('monthlyAmountLimit', answer),
  };
}

/**
 * Returns the limit up to which the customer can spend. Members with an add-on card have a monthly limit instead of the
 * credit limit.
 */
export const spendingLimitIn = ({
  relationshipLevel,
  monthlyAmountLimit,
  cardLimit,
}: Pick<SessionRecord, 'relationshipLevel' | 'monthlyAmountLimit' | 'cardLimit'>): number | null =>
  relationshipLevel === 1 ? monthlyAmountLimit : cardLimit[0];

/**
 * Credit limit and balances of the card. `updateData` also updates the copies in `GLOBAL_DATA`, which some pages read.
 */
export const balances = createQuery({
  request: () =>
    new APIService(API_URLS.balanceDetails, {
      validator: balancesValidator,
      service: services.Bill,
    }).sendRequest(),
  onData({ creditLimit, totalBalance, availableBalance, monthlyAmountLimit }) {
    GLOBAL_DATA.cardLimit[0] = creditLimit;
    GLOBAL_DATA.outstandingBalance[0] = totalBalance;
    GLOBAL_DATA.availableBalance[0] = availableBalance;
    GLOBAL_DATA.monthlyAmountLimit = monthlyAmountLimit ?? null;
  },
});
billQueries.push(balances);
firstBillQueries.push(balances);
