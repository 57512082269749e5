/*
 * Loads the bank names and the branches of one bank for the IFSC search, and reports failures of
 * either. The names are kept in a shared query, whereas branches are requested anew on each call.
 */
import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
import { objectsAt, stringAt, stringsAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import type { Branch } from '../../../ui/forms/IfscSearch';

/** Names of the banks whose branches can be searched. */
export const bankNames = createQuery({
  request: () =>
    new APIService(API_URLS.pennyDropBankList, {
      validator: (answer) => required(stringsAt('', answer), 'banks'),
    }).sendRequest(),
});

/**
 * Firebase gets only errors without an HTTP status, such as an answer that fails validation.
 * Expired sessions are left out too.
 */
export function showListErrorToast(error: unknown, operation: string): void {
  showStandardErrorToast(error);
  if (!isSessionExpired(error) && httpStatusOf(error) === undefined)
    sendErrorToFirebase(`Error in ${operation} ${error}`);
}

/**
 * Returns a list of one or none so that `flatMap` drops records lacking a branch name or an IFSC.
 */
const branchOf = (record: unknown): Branch[] => {
  const branch = stringAt('branch', record);
  const ifsc = stringAt('ifsc', record);
  return branch && ifsc ? [{ branch, ifsc }] : [];
};

/**
 * Undefined means that loading failed and a toast was shown, and the search then offers Retry. An
 * empty list is a successful answer without usable branches.
 */
export async function readBranches(bankName: string): Promise<readonly Branch[] | undefined> {
  try {
    return await new APIService(API_URLS.pennyDropBankDetails, {
      pathParams: '/',
      queryParams: { bankName },
      validator: (answer) => required(objectsAt('', answer), 'branches').flatMap(branchOf),
    }).sendRequest();
  } catch (error) {
    showListErrorToast(error, 'getBankDetails');
    return undefined;
  }
}
