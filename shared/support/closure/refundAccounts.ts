import { recordValidator, required } from '../../../core/errors/basicValidators';
import { arrayAt, idAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { type AccountProof, proveAccount } from '../../bank-verification/proveAccount';
import { reportFailure } from './reportFailure';

/** An account that money can go back to. */
export interface RefundAccount {
  uid?: string;
  accountNumber: string;
  ifscCode: string;
  bankName?: string;
  /** Proved to be the customer's: the account gets the deposit when the card is closed. */
  isForRefund: boolean;
  /** The account gets what is too much on the card. */
  takesExcess: boolean;
}

const REFUND = 'SCCA';
const EXCESS = 'ECRA';

/** A UPI ID stands among the accounts too, without a number. */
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

/** The account from which the deposit was paid. */
const readDepositAccount = (): Promise<RefundAccount> =>
  new APIService(API_URLS.unmaskedAccountDetails, {
    validator: (answer) => required(accountOf(answer)[0], 'account'),
  }).sendRequest();

/** The account that gets the deposit; the deposit's own, still to be proved, where none was. */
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
 * Whether the account is the customer's. One whose answer is lost was proved if it gets the deposit now.
 *
 * @param pageName Page that an analytics event names if the backend doesn't respond.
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
