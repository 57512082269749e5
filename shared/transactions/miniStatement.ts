import { needed, recordValidator } from '../../core/errors/basicValidators';
import { recordsAt, textAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { billReadings } from '../cardBill/billReadings';
import { transactionOf } from './CardTransaction';

/** Without a list nobody knows what was bought: that is no customer who has bought nothing. */
const statementValidator = (answer: unknown) => ({
  ...recordValidator(answer),
  transactionDetails: { upiId: textAt('transactionDetails.upiId', answer) },
  transactions: needed(recordsAt('transactions', answer), 'transactions').map(transactionOf),
});

/** The card's latest transactions. */
export const miniStatement = createReading({
  request: () => new APIService(API_URLS.miniStatement, { validator: statementValidator }).sendRequest(),
  keep(statement) {
    GLOBAL_DATA.upiVpa = statement.transactionDetails.upiId ?? GLOBAL_DATA.upiVpa;
  },
});
billReadings.push(miniStatement);
