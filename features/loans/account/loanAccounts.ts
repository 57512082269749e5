import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { accountsValidator } from '../../../shared/bank-verification/savedAccounts';

/** Bank accounts and UPI IDs that can receive the customer's loan. */
export const loanAccounts = createQuery({
  request: () =>
    new APIService(API_URLS.getUserAccounts, {
      queryParams: { featureUid: 'PLCC' },
      validator: accountsValidator,
    }).sendRequest(),
});

/** Refetches the customer's accounts, and returns true if one of them has this account number or UPI ID. */
export const isLoanAccount = async (entry: string): Promise<boolean> =>
  (await loanAccounts.refetch()).some(
    ({ accountNumber, bankVpa }) => accountNumber === entry || bankVpa === entry,
  );
