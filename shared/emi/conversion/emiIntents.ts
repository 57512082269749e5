import { objectAt } from '../../../core/helpers/lookups';
import { EMI_SOURCE } from '../../../core/records/EMI_SOURCE';
import { TRANSACTION_TYPES } from '../../../core/records/TRANSACTION_TYPES';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { repaymentOffers } from '../../repayment/repaymentOffers';
import { sendRepaymentIntent } from '../../repayment/sendRepaymentIntent';
import { balanceEmiIntent } from '../balanceEmiIntent';
import { downPaymentStates } from '../downPayment/paymentStateView';
import type { PlanId } from './PreConversionData';

/** Tells the backend that the customer accepts the EMI offer for an overdue bill. */
export function consentToEmiOffer(tenure: number): Promise<unknown> {
  const { offers, billDetails } = repaymentOffers.getData() ?? {};
  const offerDetails = { offers, billDetails };
  return sendRepaymentIntent({ repaymentIntent: 'consent', offerType: 'EMI', offerDetails, tenure });
}

interface DownPaymentIntent {
  downPaymentType?: string;
  amount: number;
  planId?: PlanId;
  entityId?: PlanId;
  tenure: number;
  tenureUnit: string;
}

/**
 * Stores the selected EMI plan in the backend until the customer has made the down payment. Returns the stored plan.
 */
export async function captureEmiIntent({
  downPaymentType,
  ...plan
}: DownPaymentIntent): Promise<Record<string, unknown>> {
  const answer = await new APIService(API_URLS.postIntent, {
    method: 'POST',
    body: {
      intentType: downPaymentType === 'TPD' ? 'TPD_BAL_EMI' : 'MAD_BAL_EMI',
      source: 'APP',
      balEmiIntent: {
        ...plan,
        src: EMI_SOURCE.statementBalance,
        creditProductId: TRANSACTION_TYPES.EMI,
      },
    },
  }).sendRequest();
  const requestData = objectAt('requestData', answer) ?? plan;
  // Replaces the cached EMI plan and its payment status, because they belong to an earlier selection.
  balanceEmiIntent.setData({ status: downPaymentStates.pending, requestData });
  return requestData;
}
