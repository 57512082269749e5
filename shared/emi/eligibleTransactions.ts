import { needed, recordValidator } from '../../core/errors/basicValidators';
import { checkForKey, numberAt, recordsAt, textAt } from '../../core/helpers/lookups';
import { EMI_SOURCE } from '../../core/records/EMI_SOURCE';
import { TRANSACTION_TYPES } from '../../core/records/TRANSACTION_TYPES';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';
import { billReadings } from '../cardBill/billReadings';
import { amountOrNaN } from './amounts';
import { type PreConversionData, planIdAt } from './conversion/PreConversionData';

/** A purchase that may become EMIs: all that its conversion needs. */
export interface EligibleTransaction extends PreConversionData {
  transactionId: string;
  date?: string;
}

/** One without an amount or a plan can't be converted. */
function transactionOf(record: object): EligibleTransaction[] {
  const transactionId = textAt('txnDetails.id', record);
  const txnAmount = amountOrNaN('txnDetails.txnAmount', record);
  const planId = planIdAt('planDetails[0].planId', record);
  if (transactionId === undefined || planId === undefined || !(txnAmount > 0)) return [];
  const amount = amountOrNaN('txnDetails.amount', record);
  const transaction: EligibleTransaction = {
    merchantName: textAt('txnDetails.merchant.name', record) ?? 'Purchase',
    category: textAt('txnDetails.category', record),
    merchantLogo: textAt('txnDetails.merchantLogo', record),
    transactionId,
    txnAmount,
    amount: Number.isNaN(amount) ? txnAmount : amount,
    planId,
    src: EMI_SOURCE.purchase,
    downPaymentAmount: numberAt('txnDetails.downPaymentAmt', record),
    downPaymentType: textAt('txnDetails.downPaymentType', record),
    date: textAt('txnDetails.date', record),
  };
  return [transaction];
}

/** Where there are none, the answer may lack the list and say why. */
function transactionsValidator(answer: unknown) {
  const key = 'emiEligibleTxns';
  const hasList = checkForKey(key, recordValidator(answer))[0];
  return {
    list: hasList ? needed(recordsAt(key, answer), key).flatMap(transactionOf) : [],
    message: textAt('message', answer) ?? '',
  };
}

/** The purchases that may become EMIs. */
export const eligibleTransactions = createReading({
  request: () =>
    new APIService(API_URLS.getEmiEligibleTransactions, {
      pathParams: '/',
      queryParams: { creditProductId: TRANSACTION_TYPES.EMI },
      validator: transactionsValidator,
    }).sendRequest(),
});
billReadings.push(eligibleTransactions);
