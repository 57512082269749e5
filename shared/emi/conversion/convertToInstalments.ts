import { needed } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { recordAt } from '../../../core/helpers/lookups';
import { CAMPAIGN_DATA } from '../../../core/records/CAMPAIGN_DATA';
import type { EmiSource } from '../../../core/records/EMI_SOURCE';
import { TRANSACTION_TYPES } from '../../../core/records/TRANSACTION_TYPES';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { makeChange } from '../../../core/requests/makeChange';
import { renew } from '../../../core/requests/renew';
import { analytics } from '../../../platform/analytics';
import { billReadings } from '../../repayment/billReadings';
import { balanceEmiPlan } from '../balanceEmiPlan';
import type { Emi } from '../Emi';
import { eligibleTransactions } from '../eligibleTransactions';
import { emiReadings } from '../emiReadings';
import { emis } from '../emis';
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

export type ConversionEnd =
  | { is: 'converted' }
  /** It can be tried again. The error is the company's refusal, if there was one. */
  | { is: 'open'; error?: unknown }
  /** It can't be converted any more, perhaps because it was, or nobody can say: My EMI shows what holds. */
  | { is: 'settled' };

/** What pages show of bills, purchases and EMIs is from before. The customer may look at it already. */
function noteConversion(): void {
  renew([...emiReadings, ...billReadings]);
  CAMPAIGN_DATA.overdue = null;
}

/** What the company says after a conversion that it didn't confirm. */
async function whatHolds(known: readonly Emi[] | undefined, { txnId, amount }: ConversionRequest) {
  const numbers = known?.map(({ loanReferenceNumStr }) => loanReferenceNumStr);
  const isNew = ({ loanReferenceNumStr, totalPrincipalAmt }: Emi) =>
    numbers?.includes(loanReferenceNumStr) === false && totalPrincipalAmt === amount;
  if ((await emis.readAgain()).some(isNew)) return 'converted';
  const isOpen =
    txnId === undefined
      ? (await balanceEmiPlan.readAgain()).eligible
      : (await eligibleTransactions.readAgain()).list.some(({ transactionId }) => transactionId === txnId);
  return isOpen ? 'open' : 'settled';
}

/** Turns a purchase or the bill into EMIs, once. */
export async function convertToInstalments(request: ConversionRequest): Promise<ConversionEnd> {
  const { txnId, src } = request;
  const known = emis.known();
  const ask = () => whatHolds(known, request);
  const send = () =>
    new APIService(API_URLS.convertToInstallment, {
      method: 'POST',
      body: { ...request, creditProductId: TRANSACTION_TYPES.EMI },
      validator: (answer) => needed(recordAt('installmentDetail', answer), 'installmentDetail'),
    }).sendRequest();

  const outcome = await makeChange(send, ask);
  if (outcome.is === 'made') {
    const { instalmentAmount, loanReferenceNumStr, tenure, tenureUnit } = outcome.answer;
    const loanReferenceNumber = loanReferenceNumStr;
    const detail = { txnId, instalmentAmount, loanReferenceNumber, tenure, tenureUnit, src };
    analytics.event('Conversion_ConvertedToEmi', detail);
    noteConversion();
    return { is: 'converted' };
  }
  if (outcome.is === 'refused') {
    const { error } = outcome;
    // What was converted before is refused too.
    const holds = isSessionExpired(error) ? 'open' : await ask().catch(() => 'open' as const);
    if (holds === 'open') return { is: 'open', error };
    noteConversion();
    return { is: holds };
  }
  noteConversion();
  return { is: outcome.holds ?? 'settled' };
}
