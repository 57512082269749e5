import { getUrlParams, isWithin } from '../../core/helpers/pageAddress';
import { PRODUCT_CONSTANTS } from '../../core/records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { kycConfig } from './kycConfig';

const { CSB, IDIB } = PRODUCT_CONSTANTS.banks;

/** The provider's page with what it has to know, as the backend wrote it. */
export function createWebKycUrl({ url, ...fields }: Record<string, unknown>): string {
  if (!url) throw new Error('Url Not Found');
  const query = Object.entries(fields).map(([name, value]) => `${name}=${value}`);
  return query.length > 0 ? `${url}?${query.join('&')}` : `${url}`;
}

export const getWebMethod = (bankCode: unknown) => (bankCode === CSB ? 'GET' : 'POST');

/** The page of this bank breaks when it is scaled. */
export const isScaled = (bankCode: unknown) => bankCode !== IDIB;

/** The page has led people back to us. */
export const isCallback = (address: string) => isWithin(kycConfig.KYC_CONSTANTS.AADHAR_CALLBACK_URL, address);

export type WebOutcome =
  | { transactionId: string; applicationId?: string; sessionId?: string }
  | { errorMessage: string; errorCode: string; applicationId?: string; sessionId?: string };

/** What the provider says at the end, as the company wants to hear it: undecoded. The backend knows what it means. */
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
  // Without an error there is none to tell.
  const isError = !isGood || bankCode === CSB;
  return { errorMessage: isError ? errorMessage : '', errorCode: isError ? errorCode : '', ...ids };
}
