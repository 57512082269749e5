import { dataValidator, required } from '../../../core/errors/basicValidators';
import { idAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { TRANSACTION_TYPES } from '../../../core/records/TRANSACTION_TYPES';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/** A loan that somebody has applied for, and what became of it. */
export interface PlccIntent {
  emiId: string;
  productCategory: string;
  txnTime?: string;
  /** NaN where the backend doesn't say. */
  loanAmt: number;
  issuerEmiRequestStatus: string;
  issuerEmiRequestStatusReason?: string;
}

const plccIntentOf = (record: object): PlccIntent => ({
  emiId: idAt('emiId', record) ?? '',
  productCategory: stringAt('productCategory', record) ?? '',
  txnTime: stringAt('txnTime', record),
  loanAmt: amountAt('loanAmt', record) ?? Number.NaN,
  issuerEmiRequestStatus: stringAt('issuerEmiRequestStatus', record) ?? '',
  issuerEmiRequestStatusReason: stringAt('issuerEmiRequestStatusReason', record),
});

/** The customer's applications; null for somebody who has never applied. */
export const loanIntents = createQuery<PlccIntent[] | null>({
  request: () =>
    new APIService(API_URLS.getPlccIntents, {
      queryParams: { creditProductId: TRANSACTION_TYPES.PLCC },
      validator: (answer) => objectsAt('RESPONSE', dataValidator(answer))?.map(plccIntentOf) ?? null,
    }).sendRequest(),
});

/** What the backend says of one of them now. An answer without it says nothing. */
export const findLoanIntent = async (emiId: string): Promise<PlccIntent> =>
  required(
    (await loanIntents.refetch())?.find((intent) => intent.emiId === emiId),
    'loan',
  );
