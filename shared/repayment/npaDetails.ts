/*
 * Asks the backend for the card debt as recorded yesterday and rejects the answer unless it has
 * all three amounts.
 */
import { required } from '../../core/errors/basicValidators';
import { services } from '../../core/errors/QuorvelError';
import { dayFromToday, formatDate } from '../../core/helpers/dates';
import { amountAt } from '../../core/helpers/money';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { billQueries } from '../cardBill/billQueries';

/**
 * Debt of a customer who has stopped paying: the billed amount, the interest since then, and their total in
 * `nonBilledENR`.
 */
export const npaDetails = createQuery({
  // The date is worked out on each request, so a refetch after midnight asks for the next day's
  // record.
  request: () =>
    new APIService(API_URLS.npaDetails, {
      queryParams: { recordDate: formatDate(dayFromToday(-1), 'YYYY-MM-DD') },
      service: services.Bill,
      validator: (answer) => {
        // `amount('billedENR')` reads `data.billedENR`; a missing amount fails the whole request,
        // so no partial debt is returned.
        const amount = (name: string) => required(amountAt(`data.${name}`, answer), name);
        // The total comes from the backend and isn't checked against the other two.
        return {
          billedENR: amount('billedENR'),
          npaAccrualInterestValue: amount('npaAccrualInterestValue'),
          nonBilledENR: amount('nonBilledENR'),
        };
      },
    }).sendRequest(),
});
billQueries.push(npaDetails);
