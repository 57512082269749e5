import { getUrlParams, isWithin } from '../../core/helpers/pageAddress';
import { PRODUCT_CONSTANTS } from '../../core/records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { kycConfig } from './kycConfig';

const { CSB, IDIB } = PRODUCT_CONSTANTS.banks;

/**
 * Returns the URL of the provider's KYC page. The parameters aren't encoded, because the backend sends them ready to
 * use.
 */
export function createWebKycUrl({ url, ...fields }: Record<string, unknown>): string {
  if (!url) throw new Error('Url Not Found');
  const query = Object.entries(fields).map(([name, value]) => `${name}=${value}`);
  return query.length > 0 ? `${url}?${query.join('&')}` : `${url}`;
}

export const getWebMethod = (bankCode: unknown) => (bankCode === CSB ? 'GET' : 'POST');

/**
 * Returns true if the bank's KYC page may be scaled to the screen. The page of the bank IDIB doesn't work when it is
 * scaled.
 */
export const isScaled = (bankCode: unknown) => bankCode !== IDIB;

/** Returns true if the provider's page has redirected the applicant back to the app. */
export const isCallback = (address: string) => isWithin(kycConfig.KYC_CONSTANTS.AADHAR_CALLBACK_URL, address);

export type WebOutcome =
  | { transactionId: string; applicationId?: string; sessionId?: string }
  | { errorMessage: string; errorCode: string; applicationId?: string; sessionId?: string };

/**
 * Parses the result of the Aadhaar verification from the provider's callback URL. The values stay encoded, because the
 * backend expects encoded values.
 */
export function outcomeIn(address: string): WebOutcome {
  const { bankCode } = GLOBAL_DATA;
  const said = getUrlParams({
    url: address,
    queries: ['reqData', 'transid', 'errorMessage', 'errorCode', 'app_id', 'sess_id'],
  });
  const { errorMessage = '', errorCode = '', app_id, sess_id } = said;
  const isGood =
    bankCode === CSB || (said.transid !== '0' && errorMessage === 'null' && errorCode === 'null');
  const transactionId = bankCode === CSB ? said.reqData : said.transid;
  const ids = bankCode === IDIB && app_id && sess_id ? { applicationId: app_id, sessionId: sess_id } : {};
  if (isGood && transactionId) return { transactionId, ...ids };
  // If there was no error, the provider reports "null". The backend expects empty texts instead.
  const isError = !isGood || bankCode === CSB;
  return { errorMessage: isError ? errorMessage : '', errorCode: isError ? errorCode : '', ...ids };
}
