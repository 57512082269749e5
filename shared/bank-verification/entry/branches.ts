import { needed } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { statusOf } from '../../../core/errors/tellFailure';
import { tellServiceFailure } from '../../../core/errors/tellServiceFailure';
import { recordsAt, textAt, textsAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import type { Branch } from '../../../ui/forms/IfscSearch';

/** The banks whose branches can be searched. */
export const bankNames = createReading({
  request: () =>
    new APIService(API_URLS.pennyDropBankList, {
      validator: (answer) => needed(textsAt('', answer), 'banks'),
    }).sendRequest(),
});

export function tellListFailure(error: unknown, operation: string): void {
  tellServiceFailure(error);
  if (!isSessionExpired(error) && statusOf(error) === undefined)
    sendErrorToFirebase(`Error in ${operation} ${error}`);
}

const branchOf = (record: unknown): Branch[] => {
  const branch = textAt('branch', record);
  const ifsc = textAt('ifsc', record);
  return branch && ifsc ? [{ branch, ifsc }] : [];
};

export async function readBranches(bankName: string): Promise<readonly Branch[] | undefined> {
  try {
    return await new APIService(API_URLS.pennyDropBankDetails, {
      pathParams: '/',
      queryParams: { bankName },
      validator: (answer) => needed(recordsAt('', answer), 'branches').flatMap(branchOf),
    }).sendRequest();
  } catch (error) {
    tellListFailure(error, 'getBankDetails');
    return undefined;
  }
}
