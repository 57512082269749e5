import { stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { EMI_SOURCE } from '../../../core/records/EMI_SOURCE';
import type { ConversionRequest } from '../../../shared/emi/conversion/convertToInstalments';
import { planIdAt } from '../../../shared/emi/conversion/PreConversionData';

function parsed(requestData: unknown): unknown {
  try {
    return typeof requestData === 'string' ? JSON.parse(requestData) : requestData;
  } catch {
    return undefined;
  }
}

/**
 * Parses the EMI plan that waits for its down payment. The backend may send the plan as a JSON string. Returns
 * undefined if the amount or the tenure is missing.
 */
export function awaitedPlanOf(requestData: unknown): ConversionRequest | undefined {
  const data = parsed(requestData);
  const tenure = amountAt('tenure', data);
  const amount = amountAt('amount', data);
  if (!tenure || !amount) return undefined;
  const txnId = stringAt('txnId', data);
  return {
    txnId,
    src: txnId === undefined ? EMI_SOURCE.statementBalance : EMI_SOURCE.purchase,
    planId: planIdAt('planId', data),
    tenure,
    tenureUnit: stringAt('tenureUnit', data) ?? 'M',
    amount,
  };
}
