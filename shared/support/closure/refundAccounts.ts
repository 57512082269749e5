import { recordValidator, required } from '../../../core/errors/basicValidators';
import { arrayAt, idAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { type AccountProof, proveAccount } from '../../bank-verification/proveAccount';
import { reportFailure } from './reportFailure';

export interface RefundAccount {
  uid?: string;
  accountNumber: string;
  ifscCode: string;
  bankName?: string;
  /**
   * True if this account gets the refund of the fixed deposit when the card is closed. The account has been verified as
   * the customer's own.
   */
  isForRefund: boolean;
  /** True if this account gets the refund when the customer has overpaid. */
  takesExcess: boolean;
}

const REFUND = 'SCCA';
const EXCESS = 'ECRA';

/** Parses a bank account. Returns an empty list for UPI IDs, which have no account number. */
function accountOf(record: unknown): RefundAccount[] {
  const accountNumber = stringAt('accountNumber', record);
  const ifscCode = stringAt('ifscCode', record) ?? stringAt('ifsc', record);
  if (!accountNumber || !ifscCode) return [];
  const bankName = stringAt('institution', record) ?? stringAt('bankName', record);
  const tags = arrayAt('bankFeaturesTag', record) ?? [];
  const uid = idAt('uid', record);
  const isForRefund = tags.includes(REFUND);
  return [{ uid, accountNumber, ifscCode, bankName, isForRefund, takesExcess: tags.includes(EXCESS) }];
}

export const readAccounts = (): Promise<RefundAccount[]> =>
  new APIService(API_URLS.getUserAccountsV2, {
    validator: (answer) =>
      (objectsAt('cardHolderBankDetails', recordValidator(answer)) ?? []).flatMap(accountOf),
  }).sendRequest();

/** Fetches the bank account from which the customer paid the fixed deposit. */
const readDepositAccount = (): Promise<RefundAccount> =>
  new APIService(API_URLS.unmaskedAccountDetails, {
    validator: (answer) => required(accountOf(answer)[0], 'account'),
  }).sendRequest();

/**
 * Fetches the bank account that gets the refund of the fixed deposit. If no account is verified for the refund, returns
 * the account from which the deposit was paid. The customer must then verify this account.
 */
export async function readRefundAccount(): Promise<RefundAccount> {
  const reportAs = (funcName: string, pageName?: string) => (error: unknown) => {
    reportFailure(error, { fileName: 'DeleteAccountInitiate', funcName, pageName });
    throw error;
  };
  const accounts = await readAccounts().catch(reportAs('getSCCAAccount', 'DeleteAccount'));
  return (
    accounts.find(({ isForRefund }) => isForRefund) ?? readDepositAccount().catch(reportAs('getFDAccounts'))
  );
}

/**
 * Verifies that the bank account belongs to the customer. If the response is lost, checks whether the backend now uses
 * the account for refunds.
 *
 * @param pageName Page name for analytics if the backend doesn't respond.
 */
export const proveRefundAccount = (
  account: RefundAccount,
  pageName: string,
): Promise<AccountProof | undefined> =>
  proveAccount(
    { ...account, feature: REFUND, operation: { pageName, methodName: 'postAccountVerification' } },
    async () =>
      (await readAccounts()).some(
        ({ accountNumber, isForRefund }) => accountNumber === account.accountNumber && isForRefund,
      ),
  );
