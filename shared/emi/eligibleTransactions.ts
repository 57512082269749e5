/*
 * Fetches the purchases that the customer can convert to EMIs and turns the response into typed
 * records. `transactionsValidator` checks whether the response has a list, and `transactionOf`
 * turns each entry into an array of one or no purchases, so that `flatMap` drops unusable entries
 * without failing the whole list. Loading this module also adds the query to the shared
 * `billQueries` array.
 */
import { recordValidator, required } from '../../core/errors/basicValidators';
import { checkForKey, numberAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { EMI_SOURCE } from '../../core/records/EMI_SOURCE';
import { TRANSACTION_TYPES } from '../../core/records/TRANSACTION_TYPES';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { billQueries } from '../cardBill/billQueries';
import { amountOrNaN } from './amounts';
import { type PreConversionData, planIdAt } from './conversion/PreConversionData';

export interface EligibleTransaction extends PreConversionData {
  transactionId: string;
  date?: string;
}

/**
 * Parses a purchase. Returns a list that contains the purchase, or an empty list if the amount or the plan is missing.
 */
function transactionOf(record: object): EligibleTransaction[] {
  const transactionId = stringAt('txnDetails.id', record);
  const txnAmount = amountOrNaN('txnDetails.txnAmount', record);
  const planId = planIdAt('planDetails[0].planId', record);
  // The negated comparison also rejects NaN, which `txnAmount <= 0` would let through. An entry
  // without an id is dropped too, because `useFirstPaymentAmount` looks up purchases by their id.
  if (transactionId === undefined || planId === undefined || !(txnAmount > 0)) return [];
  const amount = amountOrNaN('txnDetails.amount', record);
  const transaction: EligibleTransaction = {
    merchantName: stringAt('txnDetails.merchant.name', record) ?? 'Store',
    category: stringAt('txnDetails.category', record),
    merchantLogo: stringAt('txnDetails.merchantLogo', record),
    transactionId,
    txnAmount,
    amount: Number.isNaN(amount) ? txnAmount : amount,
    planId,
    src: EMI_SOURCE.purchase,
    downPaymentAmount: numberAt('txnDetails.downPaymentAmt', record),
    downPaymentType: stringAt('txnDetails.downPaymentType', record),
    date: stringAt('txnDetails.date', record),
  };
  return [transaction];
}

/** If no purchase can be converted, the response may contain a message instead of the list. */
function transactionsValidator(answer: unknown) {
  const key = 'emiEligibleTxns';
  const hasList = checkForKey(key, recordValidator(answer))[0];
  return {
    list: hasList ? required(objectsAt(key, answer), key).flatMap(transactionOf) : [],
    message: stringAt('message', answer) ?? '',
  };
}

export const eligibleTransactions = createQuery({
  request: () =>
    new APIService(API_URLS.getEmiEligibleTransactions, {
      pathParams: '/',
      queryParams: { creditProductId: TRANSACTION_TYPES.EMI },
      validator: transactionsValidator,
    }).sendRequest(),
});
// Changes the shared array when this module is first imported. Code that reads `billQueries`
// earlier doesn't find this query there.
billQueries.push(eligibleTransactions);
