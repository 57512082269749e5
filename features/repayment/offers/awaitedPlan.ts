import { stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { EMI_SOURCE } from '../../../core/records/EMI_SOURCE';
import type { ConversionRequest } from '../../../shared/emi/conversion/convertToInstalments';
import { planIdAt } from '../../../shared/emi/conversion/PreConversionData';

/** Reads the EMI plan that waits for its down payment. Returns undefined if the amount or the tenure is missing. */
export function awaitedPlanOf(requestData: unknown): ConversionRequest | undefined {
  const tenure = amountAt('tenure', requestData);
  const amount = amountAt('amount', requestData);
  if (!tenure || !amount) return undefined;
  const txnId = stringAt('txnId', requestData);
  return {
    txnId,
    src: txnId === undefined ? EMI_SOURCE.statementBalance : EMI_SOURCE.purchase,
    planId: planIdAt('planId', requestData),
    tenure,
    tenureUnit: stringAt('tenureUnit', requestData) ?? 'M',
    amount,
  };
}
