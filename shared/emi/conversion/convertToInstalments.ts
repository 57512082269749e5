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

/** What becomes EMIs, and over how long. */
export interface ConversionRequest {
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
  /** The backend refuses, and it can be tried again. */
  | { is: 'open'; error?: unknown }
  /** The purchase can't be converted any more. `runsFor`: it was, for another time than was chosen just now. */
  | { is: 'settled'; runsFor?: string }
  /** Nobody knows yet. */
  | { is: 'unknown' };

/** Returns the request that converts a purchase or a bill for the chosen tenure. */
export const requestOf = (
  { transactionId: txnId, planId, src, txnAmount: amount }: PreConversionData,
  { tenure, tenureUnit }: Terms,
): ConversionRequest => ({ txnId, planId, tenure, tenureUnit, src, amount });

type Terms = Pick<Emi, 'tenure' | 'tenureUnit'>;
const wordsOf = ({ tenure, tenureUnit }: Terms) => tenureInWords(tenure, tenureUnit);

/** How long each runs that was converted in this session: by a later press its EMI is no new one among the others. */
const useConverted = createSessionStore<Record<string, Terms | undefined>>(() => ({}));

/** What pages show of bills, purchases and EMIs is from before. The customer may look at it already. */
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
  /** The backend still offers to convert it. */
  isOffered: boolean;
  /** What it has become, on whatever terms. */
  emi?: Emi;
}

/** What the backend's lists say of it by now. `before`: the numbers of the EMIs that there were already. */
async function whatHolds({ txnId, amount }: ConversionRequest, before: readonly string[]): Promise<Holding> {
  const [all, isOffered] = await Promise.all([
    emis.refetch(),
    txnId === undefined
      ? balanceEmiPlan.refetch().then(({ eligible }) => eligible)
      : eligibleTransactions
          .refetch()
          .then(({ list }) => list.some(({ transactionId }) => transactionId === txnId)),
  ]);
  // Another purchase may have cost as much.
  if (txnId !== undefined && isOffered) return { isOffered };
  const isNew = ({ loanReferenceNumStr, totalPrincipalAmt }: Emi) =>
    totalPrincipalAmt === amount && !before.includes(loanReferenceNumStr);
  return { isOffered, emi: all.find(isNew) };
}

/** Returns the name of a purchase or the bill for toasts. After the conversion no list has the purchase any more. */
export function nameOf({ txnId }: ConversionRequest): string {
  if (txnId === undefined) return 'Your bill';
  const purchases = eligibleTransactions.getData()?.list;
  return purchases?.find(({ transactionId }) => transactionId === txnId)?.merchantName ?? 'Your purchase';
}

/** Turns a purchase or the bill into EMIs, once. */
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
