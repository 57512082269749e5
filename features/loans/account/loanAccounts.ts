import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { accountsValidator } from '../../../shared/bank-verification/savedAccounts';

/** The customer's accounts to which a loan can be paid out. */
export const loanAccounts = createQuery({
  request: () =>
    new APIService(API_URLS.getUserAccounts, {
      queryParams: { featureUid: 'PLCC' },
      validator: accountsValidator,
    }).sendRequest(),
});

/** Whether the backend has an account for loans by that number or UPI ID now. */
export const isLoanAccount = async (entry: string): Promise<boolean> =>
  (await loanAccounts.refetch()).some(
    ({ accountNumber, bankVpa }) => accountNumber === entry || bankVpa === entry,
  );
