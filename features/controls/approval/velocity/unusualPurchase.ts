import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { checkForKey, objectAt, stringAt } from '../../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../../core/requests/apiFetchInstance';
import { onSessionEnd } from '../../../../core/session/endSession';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import type { SELECTED_TRANSACTION_DATA } from '../../../../shared/notifications/SELECTED_TRANSACTION_DATA';

/** Purchase that was declined as unusual. The backend calls this a "velocity" decline. All values are strings. */
export interface UnusualPurchase {
  mcc: string;
  /** Amount in rupees; "0.00" if the amount is missing. */
  amount: string;
  merchantId: string;
  merchantName: string;
  /** Unix time in milliseconds, as a string. */
  transactionTimeStamp?: string;
  category?: string;
  merchantLogo?: string;
}

/**
 * Error message that the page shows before it closes. Null if the session has expired, because the app then asks the
 * customer to log in.
 */
export type Failure = { toast: string } | null;

const ERROR = 'Error occurred.';

const page = 'ApproveFailedTransaction';
const unusable = (operation: string, what: string): Failure => {
  sendErrorToFirebase(`Error occured in ${operation}() in ${page} ${what}`);
  return { toast: ERROR };
};
const failed = (operation: string, error: unknown): Failure =>
  isSessionExpired(error) ? null : unusable(operation, `:: ${error}`);

const answered = new Set<string>();
onSessionEnd(() => answered.clear());

/** Returns true if the customer has answered the question "Did you make this purchase?" since the login. */
export const isAnswered = (transactionId: string): boolean => answered.has(transactionId);

function purchaseIn(path: string, answer: unknown): UnusualPurchase | undefined {
  const record = objectAt(path, answer);
  if (!record || Object.keys(record).length === 0) return undefined;
  const text = (name: string) => stringAt(name, record);
  return {
    mcc: text('mcc') ?? '',
    amount: text('amount') ?? '',
    merchantId: text('merchantId') ?? '',
    merchantName: text('merchantName') ?? '',
    transactionTimeStamp: text('transactionTimeStamp'),
    category: text('category'),
    merchantLogo: text('merchantLogo'),
  };
}

export interface Details {
  transactionId: string;
  purchase: UnusualPurchase;
  /** Purchase data from the backend, which `checkVelocityStatus` needs. Undefined if the backend returned no data. */
  toCheck?: UnusualPurchase;
}

/** Purchase data from the push notification. */
export type NamedTransaction = typeof SELECTED_TRANSACTION_DATA;

export async function getVelocityTransactionDetails({
  transactionId,
  data,
}: NamedTransaction): Promise<Details | Failure> {
  const operation = 'getVelocityTransactionDetails';
  const rrn = checkForKey<string | number>('rrn', data, true);
  if (!transactionId || !rrn) return { toast: ERROR };
  try {
    const query = `?transactionToken=${encodeURIComponent(transactionId)}&rrn=${encodeURIComponent(rrn)}`;
    const response = await apiFetchInstance(API_URLS.velocity_transaction + query, 'GET');
    if (response.status === 404) return { toast: 'Transaction not found.' };
    if (response.status !== 200) return unusable(operation, `| api status :: ${response.status}`);

    const answer: unknown = response.data;
    const purchase = purchaseIn('result', answer);
    if (!purchase) return { toast: ERROR };
    return { transactionId, purchase, toCheck: purchaseIn('transactionResponse.result', answer) };
  } catch (error) {
    return failed(operation, error);
  }
}

const bodyOf = ({ mcc, merchantName, amount, merchantId }: UnusualPurchase) => ({
  customerNumber: GLOBAL_DATA.cardHolderToken,
  mccCode: mcc,
  merchantName,
  originalAmount: amount,
  merchantId,
});

/**
 * Checks whether the customer can still answer the question "Did you make this purchase?". Returns undefined if they
 * can, otherwise the error to show.
 */
export async function checkVelocityStatus(purchase: UnusualPurchase): Promise<Failure | undefined> {
  const body = bodyOf(purchase);
  if (Object.values(body).some((value) => !value)) return { toast: ERROR };
  try {
    const { status } = await apiFetchInstance(API_URLS.velocity_status, 'POST', body);
    return status === 200 ? undefined : { toast: ERROR };
  } catch (error) {
    return failed('checkVelocityStatus', error);
  }
}

const results = { TIMEOUT: 'EXPIRED', VERIFIED: 'APPROVED', DENIED: 'DECLINED' } as const;
type AnswerResult = (typeof results)[keyof typeof results];

/** Tells the backend whether the customer made the purchase. */
export async function sendAnswer(
  { transactionId, purchase }: Details,
  customerResponse: boolean,
): Promise<AnswerResult | Failure> {
  const failure: Failure = { toast: 'Error occurred' };
  try {
    const body = { ...bodyOf(purchase), customerResponse };
    const response = await apiFetchInstance(API_URLS.velocity_decline, 'POST', body);
    if (response.status !== 200) {
      unusable('handleAPI', `| api status:: ${response.status}`);
      return failure;
    }
    const result = stringAt('result', response.data) ?? '';
    if (!Object.hasOwn(results, result)) return { toast: ERROR };
    answered.add(transactionId);
    return results[result as keyof typeof results];
  } catch (error) {
    return failed('handleAPI', error) && failure;
  }
}
