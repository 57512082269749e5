import { needed, recordValidator } from '../../../core/errors/basicValidators';
import { checkForKey, recordAt, recordsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import { askTransactions } from '../../../shared/transactions/askTransactions';
import type { MonthSpan } from '../../../shared/transactions/monthsBack';
import { referralActivities } from '../referral/referralActivities';
import { createMonthlyHistory } from './createMonthlyHistory';
import { dayAhead } from './dayAhead';
import { bonusRow, dealRow, fivexRows, type HistoryRow, referralRow, spendRow, usedRow } from './HistoryRow';

const ask = (url: string, rowsIn: (answer: Record<string, unknown>) => HistoryRow[]) =>
  new APIService(url, { validator: (answer) => rowsIn(recordValidator(answer)) }).sendRequest();

/** An answer without the list has none. */
const listIn = (name: string) => (answer: unknown) => recordsAt(name, answer) ?? [];

const queryOf = ({ fromDate, toDate }: MonthSpan) => `startDate=${fromDate}&endDate=${toDate}`;

export const spends = createMonthlyHistory((month) =>
  askTransactions(
    { startDate: month.fromDate, endDate: month.toDate },
    { validator: (answer) => needed(recordsAt('transactions', answer), 'transactions').flatMap(spendRow) },
  ).sendRequest(),
);

export const bonuses = createMonthlyHistory((month) =>
  ask(`${API_URLS.bonusPoint}/?${queryOf(month)}`, (answer) => {
    const groups = recordAt('bonusRewardsHistory[0].bonusData', answer) ?? {};
    return Object.keys(groups).flatMap((group) =>
      (recordsAt('', checkForKey(group, groups, true)) ?? []).map(bonusRow),
    );
  }),
);

export const fivexHistory = createReading({
  request: () =>
    ask(`${API_URLS.fivexHistory}/?endDate=${dayAhead(0)}`, (answer) =>
      listIn('liveMonthlyBonusBoost')(answer).flatMap(fivexRows),
    ),
});

export const dealHistory = createReading({
  request: () =>
    ask(API_URLS.getDealHistory, (answer) => listIn('bffCustomerOfferLatestStates')(answer).map(dealRow)),
});

export const referralHistory = createReading({
  request: async () =>
    (await referralActivities.get()).flatMap(({ activities }) => activities.flatMap(referralRow)),
});

export const usedHistory = createReading({
  request: () =>
    ask(`${API_URLS.redemptionHistory}/?endDate=${dayAhead(1)}`, (answer) =>
      listIn('redemptionHistory')(answer).flatMap(usedRow),
    ),
});
