import { createQuorvelError } from '../../core/errors/errorFactory';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { findMissingArgsInNested, idAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { trackStatus } from '../../shared/account-aggregator/trackStatus';

const service = services.AccountAggregator;
const invalid = (message: string) => createQuorvelError(message, service, errorNames.ValidatorFailed);

/**
 * Data for a consent journey, in which the customer allows this app to read their accounts at other banks. The backend
 * creates new data for each request.
 */
interface ConsentRecord {
  /** The customer's user id at the account aggregator. */
  finvuId: string;
  mobileNumber: string;
  /** WebSocket URL of the account aggregator. */
  url: string;
  consentHandle: string;
}

function consentValidator(answer: unknown): ConsentRecord {
  const record = {
    finvuId: idAt('finvuId', answer),
    mobileNumber: idAt('mobileNumber', answer),
    url: stringAt('configurations.type.url', answer),
    consentHandle: idAt('consentHandle', answer),
  };
  const missing = Object.entries(record).flatMap(([name, value]) => (value ? [] : [`${name} | `]));
  if (missing.length > 0) throw invalid(`Missing Data ->  ${missing}`);
  return record as ConsentRecord; // `record` is complete, because missing fields were rejected above.
}

export const getConsent = (): Promise<ConsentRecord> =>
  new APIService(API_URLS.createAccountAggregatorConsent, {
    service,
    validator: consentValidator,
  }).sendRequest();

/** Bank whose accounts the customer can share. */
export interface Bank {
  fipId: string;
  fipName: string;
  entityLogoUri?: string;
}

function fipListValidator(answer: unknown): Bank[] {
  if (findMissingArgsInNested(['body'], answer).isMissing)
    throw invalid('Body not found in fipListValidator');
  const body = objectsAt('body', answer);
  if (!body?.length) throw invalid('Body is not array or is empty in fipListValidator');
  return body.flatMap((record) => {
    const [fipId, fipName] = [idAt('fipId', record), stringAt('fipName', record)];
    return fipId && fipName ? [{ fipId, fipName, entityLogoUri: stringAt('entityLogoUri', record) }] : [];
  });
}

export const fipList = createQuery({
  request: () => new APIService(API_URLS.fipList, { service, validator: fipListValidator }).sendRequest(),
});

/**
 * Tells the backend to fetch the account data that the customer has agreed to share. Invalidates `trackStatus` even if
 * the response is lost.
 */
export const postConsentHandleId = (consentHandlerId: string): Promise<unknown> =>
  new APIService(API_URLS.fipDataFetch, {
    service,
    method: 'POST',
    body: { consentHandlerId },
  })
    .sendRequest()
    .finally(trackStatus.invalidate);
