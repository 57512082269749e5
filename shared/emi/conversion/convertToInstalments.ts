import { required } from '../../../core/errors/basicValidators';
import { objectAt } from '../../../core/helpers/lookups';
import type { EmiSource } from '../../../core/records/EMI_SOURCE';
import { TRANSACTION_TYPES } from '../../../core/records/TRANSACTION_TYPES';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { sendOnce } from '../../../core/requests/sendOnce';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { analytics } from '../../../platform/analytics';
import { billQueries } from '../../cardBill/billQueries';
import { balanceEmiPlan } from '../balanceEmiPlan';
import type { Emi } from '../Emi';
import { eligibleTransactions } from '../eligibleTransactions';
import { emiQueries } from '../emiQueries';
import { emis } from '../emis';
import { tenureInWords } from '../tenures';
import type { PlanId, PreConversionData } from './PreConversionData';

/** Purchase or bill to convert to EMIs, with the selected tenure. */
export interface ConversionRequest {
  /** Id of the purchase. Undefined for a bill. */
  txnId?: string;
  planId?: PlanId;
  tenure: number;
  tenureUnit: string;
  src: EmiSource;
  amount: number;
}

export type ConversionEnd =
  | { is: 'converted' }
  /** The backend has refused the conversion, and the customer can try again. */
  | { is: 'open'; error?: unknown }
  /**
   * The purchase can't be converted any more. `runsFor` is the tenure of its existing EMI plan, such as "6 months".
   * Undefined if no EMI plan was found.
   */
  | { is: 'settled'; runsFor?: string }
  /** It isn't known yet if the backend has converted the purchase. */
  | { is: 'unknown' };

export const requestOf = (
  { transactionId: txnId, planId, src, txnAmount: amount }: PreConversionData,
  { tenure, tenureUnit }: Terms,
): ConversionRequest => ({ txnId, planId, tenure, tenureUnit, src, amount });

type Terms = Pick<Emi, 'tenure' | 'tenureUnit'>;
const wordsOf = ({ tenure, tenureUnit }: Terms) => tenureInWords(tenure, tenureUnit);

/**
 * Tenures of the purchases that were converted to EMIs in this session. If the customer tries to convert one of them
 * again, a message shows its tenure. `whatHolds` can't find this tenure, because it ignores EMIs that already existed.
 */
const useConverted = createSessionStore<Record<string, Terms | undefined>>(() => ({}));

/** Refetches the bill, the purchases and the EMIs, because the cached data is from before the conversion. */
function noteConversion(): void {
  refetchQueries([...emiQueries, ...billQueries]);
}

async function send(request: ConversionRequest): Promise<Terms> {
  const answer = await new APIService(API_URLS.convertToInstallment, {
    method: 'POST',
    body: { ...request, creditProductId: TRANSACTION_TYPES.EMI },
    validator: (data) => required(objectAt('installmentDetail', data), 'installmentDetail'),
  }).sendRequest();
  const { txnId, src } = request;
  const { instalmentAmount, loanReferenceNumStr: loanReferenceNumber, tenure, tenureUnit } = answer;
  const detail = { txnId, instalmentAmount, loanReferenceNumber, tenure, tenureUnit, src };
  analytics.event('Conversion_ConvertedToEmi', detail);
  return request;
}

interface Holding {
  /** True if the purchase or the bill can still be converted. */
  isOffered: boolean;
  /** EMI that the conversion has created. Its tenure can differ from the selected tenure. */
  emi?: Emi;
}

/**
 * Refetches the EMIs and the eligible purchases to find out if the conversion has happened. `before` contains the
 * reference numbers of the EMIs that already existed.
 */
async function whatHolds({ txnId, amount }: ConversionRequest, before: readonly string[]): Promise<Holding> {
  const [all, isOffered] = await Promise.all([
    emis.refetch(),
    txnId === undefined
      ? balanceEmiPlan.refetch().then(({ eligible }) => eligible)
      : eligibleTransactions
          .refetch()
          .then(({ list }) => list.some(({ transactionId }) => transactionId === txnId)),
  ]);
  // If the purchase is still eligible for EMIs, the conversion has not happened. Checks this before looking for a new
  // EMI, because a new EMI with the same amount could belong to another purchase.
  if (txnId !== undefined && isOffered) return { isOffered };
  const isNew = ({ loanReferenceNumStr, totalPrincipalAmt }: Emi) =>
    totalPrincipalAmt === amount && !before.includes(loanReferenceNumStr);
  return { isOffered, emi: all.find(isNew) };
}

/**
 * Returns the name of a purchase or the bill for toasts. Call this function before the conversion, because the lists
 * don't contain the purchase afterwards.
 */
export function nameOf({ txnId }: ConversionRequest): string {
  if (txnId === undefined) return 'Your bill';
  const purchases = eligibleTransactions.getData()?.list;
  const merchant = purchases?.find(({ transactionId }) => transactionId === txnId)?.merchantName;
  return merchant ? `Your purchase at ${merchant}` : 'Your purchase';
}

/** Converts a purchase or the bill to EMIs. Calling this function again doesn't convert it twice. */
export async function convertToInstalments(request: ConversionRequest): Promise<ConversionEnd> {
  const id = `conversion of ${request.txnId ?? request.planId}`;
  const hasTerms = (terms: Terms) => wordsOf(terms) === wordsOf(request);
  const before = (await emis.ensureData().catch(() => [])).map(
    ({ loanReferenceNumStr }) => loanReferenceNumStr,
  );
  let holding: Holding = { isOffered: true };
  const sent = await sendOnce<Terms>({
    id,
    send: () => send(request),
    async find() {
      holding = await whatHolds(request, before);
      return holding.emi && hasTerms(holding.emi) ? holding.emi : undefined;
    },
    onEnd(made) {
      if (!made) return;
      useConverted.setState({ [id]: made });
      noteConversion();
    },
    texts: {
      made: `${nameOf(request)} has been converted to EMI for ${wordsOf(request)}`,
      notMade: `${nameOf(request)} was not converted to EMI`,
    },
  });
  if (sent.is === 'unknown') return sent;
  if (sent.is === 'made')
    return hasTerms(sent.made) ? { is: 'converted' } : { is: 'settled', runsFor: wordsOf(sent.made) };
  const { isOffered, emi } = holding;
  if (isOffered && !emi) return { is: 'open', error: sent.error };
  noteConversion();
  const terms = emi ?? useConverted.getState()[id];
  return { is: 'settled', runsFor: terms && wordsOf(terms) };
}
