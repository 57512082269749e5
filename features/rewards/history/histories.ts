/*
 * Supplies the rows for the lists of the points history. Spends and bonuses are read one month at
 * a time through `monthlyHistory`, while the other lists are queries without a choice of month.
 * Responses are turned into rows while they are being validated, so callers never handle the raw
 * answers.
 */
import { recordValidator } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { checkForKey, objectAt, objectsAt } from '../../../core/helpers/lookups';
import type { MonthSpan } from '../../../core/helpers/monthsBack';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { askTransactions } from '../../../shared/transactions/askTransactions';
import { createMonthlyHistory } from '../../../shared/transactions/createMonthlyHistory';
import { referralActivities } from '../referral/referralActivities';
import { dayAhead } from './dayAhead';
import { bonusRow, dealRow, fivexRows, type HistoryRow, referralRow, spendRow, usedRow } from './HistoryRow';

/**
 * `rowsIn` runs inside the validator, so the request itself yields rows, and `rowsIn` only
 * receives what `recordValidator` has returned.
 */
const fetchRows = (url: string, rowsIn: (answer: Record<string, unknown>) => HistoryRow[]) =>
  new APIService(url, { validator: (answer) => rowsIn(recordValidator(answer)) }).sendRequest();

/**
 * Returns a validator that reads the list `name` from a response. If the response has no such list, the validator
 * returns an empty list.
 */
const listIn = (name: string) => (answer: unknown) => objectsAt(name, answer) ?? [];

const monthlyHistory = (readMonth: (month: MonthSpan) => Promise<HistoryRow[]>) =>
  createMonthlyHistory({
    readMonth,
    // An expired session is not reported, but it still counts as a failure of the month.
    onFailure(error) {
      if (!isSessionExpired(error)) sendErrorToFirebase(`Error in ActivityHistory ${error}`);
    },
  });

export const spends = monthlyHistory((month) => askTransactions(month, { toRows: spendRow }).sendRequest());

export const bonuses = monthlyHistory(({ fromDate, toDate }) =>
  fetchRows(`${API_URLS.bonusPoint}/?startDate=${fromDate}&endDate=${toDate}`, (answer) => {
    // Bonuses arrive in groups: `{ A: [x, y], B: [z] }` becomes three rows in one flat list. A
    // month without `bonusData` gives no rows rather than an error.
    const groups = objectAt('bonusRewardsHistory[0].bonusData', answer) ?? {};
    return Object.keys(groups).flatMap((group) =>
      (objectsAt('', checkForKey(group, groups, true)) ?? []).map(bonusRow),
    );
  }),
);

export const fivexHistory = createQuery({
  request: () =>
    fetchRows(`${API_URLS.fivexHistory}/?endDate=${dayAhead(0)}`, (answer) =>
      listIn('liveMonthlyBonusBoost')(answer).flatMap(fivexRows),
    ),
});

export const dealHistory = createQuery({
  request: () =>
    fetchRows(API_URLS.getDealHistory, (answer) =>
      listIn('bffCustomerOfferLatestStates')(answer).map(dealRow),
    ),
});

/**
 * Flattens two levels: the activities of each entry, and the list of rows that `referralRow`
 * returns for each activity.
 */
export const referralHistory = createQuery({
  request: async () =>
    (await referralActivities.refetch()).flatMap(({ activities }) => activities.flatMap(referralRow)),
});

export const usedHistory = createQuery({
  request: () =>
    fetchRows(`${API_URLS.redemptionHistory}/?endDate=${dayAhead(1)}`, (answer) =>
      listIn('redemptionHistory')(answer).flatMap(usedRow),
    ),
});
