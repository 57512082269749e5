import { dataValidator, needed } from '../../../core/errors/basicValidators';
import { idAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { TRANSACTION_TYPES } from '../../../core/records/TRANSACTION_TYPES';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

/** A loan that somebody has applied for, and what became of it. */
export interface PlccIntent {
  emiId: string;
  productCategory: string;
  txnTime?: string;
  /** NaN where the company doesn't say. */
  loanAmt: number;
  issuerEmiRequestStatus: string;
  issuerEmiRequestStatusReason?: string;
}

const plccIntentOf = (record: object): PlccIntent => ({
  emiId: idAt('emiId', record) ?? '',
  productCategory: textAt('productCategory', record) ?? '',
  txnTime: textAt('txnTime', record),
  loanAmt: amountAt('loanAmt', record) ?? Number.NaN,
  issuerEmiRequestStatus: textAt('issuerEmiRequestStatus', record) ?? '',
  issuerEmiRequestStatusReason: textAt('issuerEmiRequestStatusReason', record),
});

/** The customer's applications; null for somebody who has never applied. */
export const loanIntents = createReading<PlccIntent[] | null>({
  request: () =>
    new APIService(API_URLS.getPlccIntents, {
      queryParams: { creditProductId: TRANSACTION_TYPES.PLCC },
      validator: (answer) => recordsAt('RESPONSE', dataValidator(answer))?.map(plccIntentOf) ?? null,
    }).sendRequest(),
});

/** What the company says of one of them now. An answer without it says nothing. */
export const findLoanIntent = async (emiId: string): Promise<PlccIntent> =>
  needed(
    (await loanIntents.readAgain())?.find((intent) => intent.emiId === emiId),
    'loan',
  );
