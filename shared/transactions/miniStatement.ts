import { recordValidator, required } from '../../core/errors/basicValidators';
import { objectsAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { billQueries, firstBillQueries } from '../cardBill/billQueries';
import { transactionOf } from './CardTransaction';

/** A response without a list is an error, not an empty list. */
const statementValidator = (answer: unknown) => ({
  ...recordValidator(answer),
  transactionDetails: { upiId: stringAt('transactionDetails.upiId', answer) },
  transactions: required(objectsAt('transactions', answer), 'transactions').map(transactionOf),
});

/** Latest transactions on the card, which the home tab shows. */
export const miniStatement = createQuery({
  request: () => new APIService(API_URLS.miniStatement, { validator: statementValidator }).sendRequest(),
  onData(statement) {
    GLOBAL_DATA.upiVpa = statement.transactionDetails.upiId ?? GLOBAL_DATA.upiVpa;
  },
});
billQueries.push(miniStatement);
// A purchase can be settled or reversed without a change of the bill or the balance.
firstBillQueries.push(miniStatement);
