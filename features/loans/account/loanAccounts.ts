import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { accountsValidator } from '../../../shared/bank-verification/savedAccounts';

/** Fetches the customer's accounts that can receive a loan. */
export const loanAccounts = createQuery({
  request: () =>
    new APIService(API_URLS.getUserAccounts, {
      queryParams: { featureUid: 'PLCC' },
      validator: accountsValidator,
    }).sendRequest(),
});

/** Returns true if the backend lists an account with this number or UPI ID. Always sends a new request. */
export const isLoanAccount = async (entry: string): Promise<boolean> =>
  (await loanAccounts.refetch()).some(
    ({ accountNumber, bankVpa }) => accountNumber === entry || bankVpa === entry,
  );
