import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { recordAt } from '../../../core/helpers/lookups';
import { CAMPAIGN_DATA } from '../../../core/records/CAMPAIGN_DATA';
import type { EmiSource } from '../../../core/records/EMI_SOURCE';
import { TRANSACTION_TYPES } from '../../../core/records/TRANSACTION_TYPES';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { makeChange } from '../../../core/requests/makeChange';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { balanceEmiPlan } from '../balanceEmiPlan';
import { eligibleTransactions } from '../eligibleTransactions';
import type { PlanId } from './PreConversionData';

interface ConversionRequest {
  /** A bill has none. */
  txnId?: string;
  planId?: PlanId;
  tenure: number;
  tenureUnit: string;
  src: EmiSource;
  amount: number;
}

export type Conversion =
  | { is: 'converted' }
  /** It can be tried again. The error is the company's refusal, if there was one. */
  | { is: 'open'; error?: unknown }
  /** It can't be converted any more, perhaps because it was, or nobody can say: My EMI shows what holds. */
  | { is: 'settled' };

/** The pages that show bills, purchases or EMIs read them again when they show next. */
export function noteConversion(): void {
  GLOBAL_DATA.callEmiApiInMyQuorvel[0] = true;
  GLOBAL_DATA.callEmiApi[0] = true;
  GLOBAL_DATA.callMiniStatementApi[0] = true;
  GLOBAL_DATA.showBalanceEmiBannerDashboardHome = true;
  CAMPAIGN_DATA.overdue = null;
}

async function canBeConverted(txnId?: string): Promise<boolean> {
  if (txnId === undefined) return (await balanceEmiPlan.readAgain()).eligible;
  const { list } = await eligibleTransactions.readAgain();
  return list.some(({ transactionId }) => transactionId === txnId);
}

/** Turns a purchase or the bill into EMIs, once. */
export async function convertToInstalments(request: ConversionRequest): Promise<Conversion> {
  const { txnId, src } = request;
  const send = () =>
    new APIService(API_URLS.convertToInstallment, {
      method: 'POST',
      body: { ...request, creditProductId: TRANSACTION_TYPES.EMI },
    }).sendRequest();

  const outcome = await makeChange(send, () => canBeConverted(txnId));
  if (outcome.is === 'made') {
    const { instalmentAmount, loanReferenceNumStr, tenure, tenureUnit } =
      recordAt('installmentDetail', outcome.answer) ?? {};
    const loanReferenceNumber = loanReferenceNumStr;
    const detail = { txnId, instalmentAmount, loanReferenceNumber, tenure, tenureUnit, src };
    analytics.event('Conversion_ConvertedToEmi', detail);
    noteConversion();
    return { is: 'converted' };
  }
  if (outcome.is === 'unknown') {
    noteConversion();
    return outcome.holds ? { is: 'open' } : { is: 'settled' };
  }
  const { error } = outcome;
  // What was converted before is refused too.
  const isOpen = isSessionExpired(error) || (await canBeConverted(txnId).catch(() => true));
  if (isOpen) return { is: 'open', error };
  noteConversion();
  return { is: 'settled' };
}
