/*
 * Sends the UPI requests to the backend and reshapes SDK accounts for it. The requests go through
 * `ask`, which gives their failures the same treatment. What comes back is typed as a request for
 * the SDK, so the caller has something to hand on to it.
 */
import { catchAndThrowQuorvelUPI } from '../../core/errors/catchAndThrow';
import { createQuorvelUPIError } from '../../core/errors/errorFactory';
import { errorNames } from '../../core/errors/QuorvelError';
import { EventLogger } from '../../core/logging/EventLogger';
import { API_URLS } from '../../core/requests/API_URLS';
import type { RequestOptions } from '../../core/requests/APIService';
import { QuorvelUPIApiService } from './sdk/QuorvelUPIApiService';
import type { SdkRequest, UpiAccount } from './sdk/sdkMessages';
import type { UpiStatus } from './upiEnums';

interface UpiNumber {
  vpa: string;
  upiNumber: string;
  upiNumberStatus: string;
}

/**
 * `name` tells the error handler which request failed.
 */
async function ask(name: string, url: string, options?: RequestOptions<SdkRequest>): Promise<SdkRequest> {
  try {
    // The `await` is needed: without it the promise would leave the `try` at once and a rejection
    // would skip the `catch`.
    return await new QuorvelUPIApiService(url, options).sendRequest();
  } catch (error) {
    throw catchAndThrowQuorvelUPI(error, name);
  }
}

/** Asks the SDK how far this phone is with UPI. */
export const getSessionToken = () => ask('getSessionToken', API_URLS.upiSessionToken);

export const updateUpiStatus = (body: { status: UpiStatus } | { upiLiteEnabled: boolean }) =>
  ask('updateUpiStatus', API_URLS.updateUpiStatus, { method: 'PUT', body });

export const setLinkedAccounts = (body: { vpaList: { vpa: string; accounts: object[] }[] }) =>
  ask('setLinkedAccounts', API_URLS.setLinkedAccounts, { method: 'POST', body });

/** Null, and nothing sent, where the customer has no UPI number. */
export async function updateUpiNumbers({ upiNumbers }: { upiNumbers?: UpiNumber[] }) {
  // Covers both a missing list and an empty one.
  if (upiNumbers?.length)
    return ask('updateUpiNumbers', API_URLS.setLinkedUpiNumbers, { method: 'POST', body: { upiNumbers } });
  // The error is only logged, not thrown, so callers get null here and a rejection only when a
  // request fails.
  const error = createQuorvelUPIError('UPINumbers are empty', errorNames.MissingValues);
  EventLogger.errorEvent({ pageName: 'QuorvelUPI', methodName: 'updateUpiNumbers', error });
  return null;
}

/**
 * Keys are the SDK's field names, values the names sent. `in` tests for presence, not truth, so `{
 * type: 'X', mpinSet: false }` becomes `{ accountType: 'X', mpinSet: false }`; fields not listed
 * here are dropped.
 */
const names = {
  bankName: 'bankName',
  bankCode: 'bankCode',
  ifsc: 'ifsc',
  type: 'accountType',
  isPrimary: 'primary',
  maskedAccountNumber: 'accountNumber',
  referenceId: 'accountReferenceId',
  mpinSet: 'mpinSet',
} as const;

/** An account of the SDK as the backend wants it. */
export const accountMapper = (account: UpiAccount): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(names).flatMap(([name, sent]) => (name in account ? [[sent, account[name]]] : [])),
  );
