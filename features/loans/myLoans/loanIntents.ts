import { dataValidator, required } from '../../../core/errors/basicValidators';
import { idAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { TRANSACTION_TYPES } from '../../../core/records/TRANSACTION_TYPES';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/** Loan application that the customer has sent. */
export interface PlccIntent {
  emiId: string;
  productCategory: string;
  txnTime?: string;
  /** Loan amount in rupees. NaN if the amount is unknown. */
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

/** Fetches the customer's loan applications. Null if the customer has never applied. */
export const loanIntents = createQuery<PlccIntent[] | null>({
  request: () =>
    new APIService(API_URLS.getPlccIntents, {
      queryParams: { creditProductId: TRANSACTION_TYPES.PLCC },
      validator: (answer) => objectsAt('RESPONSE', dataValidator(answer))?.map(plccIntentOf) ?? null,
    }).sendRequest(),
});

/** Fetches the current status of an application. Rejects if the response doesn't contain the application. */
export const findLoanIntent = async (emiId: string): Promise<PlccIntent> =>
  required(
    (await loanIntents.refetch())?.find((intent) => intent.emiId === emiId),
    'loan',
  );
