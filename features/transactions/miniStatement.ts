/*
 * Loads the card's mini statement and brings the answer into a fixed shape before anything stores
 * it. `createReading` ties the request to `keep`, which copies the validated statement to the
 * shared data objects that other code reads. An answer without a list of transactions counts as a
 * failure, not as an empty statement.
 */
import { needed, recordValidator } from '../../core/errors/basicValidators';
import { numberAt, recordsAt, textAt } from '../../core/helpers/lookups';
import { MINI_STATEMENT_DATA, type StatementEntry } from '../../core/records/MINI_STATEMENT_DATA';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { TRANSACTIONS_DATA } from './TRANSACTIONS_DATA';

/**
 * The raw record is spread first, so the checked fields replace their raw values while other
 * fields of the record stay.
 */
const entryOf = (record: Record<string, unknown>): StatementEntry => ({
  ...record,
  transactionId: textAt('transactionId', record),
  merchant: textAt('merchant', record),
  category: textAt('category', record),
  merchantLogo: textAt('merchantLogo', record),
  amount: numberAt('amount', record),
  type: textAt('type', record),
  transactionDateTime: textAt('transactionDateTime', record),
});

/** Without a list nobody knows what was bought: that is no customer who has bought nothing. */
const statementValidator = (answer: unknown) => ({
  ...recordValidator(answer),
  transactionDetails: { upiId: textAt('transactionDetails.upiId', answer) },
  transactions: needed(recordsAt('transactions', answer), 'transactions').map(entryOf),
});

/** The card's latest transactions. */
export const miniStatement = createReading({
  request: () => new APIService(API_URLS.miniStatement, { validator: statementValidator }).sendRequest(),
  keep(statement) {
    MINI_STATEMENT_DATA.miniStatement = statement;
    // Both objects hold the same statement, not copies, so a change made through one is visible
    // through the other.
    TRANSACTIONS_DATA.miniStatement = statement;
    // An answer without a UPI ID keeps the one already known instead of erasing it.
    GLOBAL_DATA.upiVpa = statement.transactionDetails.upiId ?? GLOBAL_DATA.upiVpa;
  },
  reloadFlags: [GLOBAL_DATA.callMiniStatementApi],
});
