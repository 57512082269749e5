import { needed, recordValidator } from '../../../core/errors/basicValidators';
import { flagAt, idAt, listAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { makeChange } from '../../../core/requests/makeChange';

/** An account that money can go back to. */
export interface RefundAccount {
  uid?: string;
  accountNumber: string;
  ifscCode: string;
  bankName?: string;
  /** It was proved to be the customer's, and gets the deposit when the card is closed. */
  isForRefund: boolean;
  /** It gets what is too much on the card. */
  takesExcess: boolean;
}

/** What became of the rupee that was sent to an account. */
export interface VerificationResult {
  status: boolean;
  nameMatched: boolean;
  nameMismatched: boolean;
  accountNo?: string;
  ifscCode?: string;
  bankName?: string;
}

const REFUND = 'SCCA';
const EXCESS = 'ECRA';

/** A UPI ID stands among the accounts too, without a number. */
function accountOf(record: unknown): RefundAccount[] {
  const accountNumber = textAt('accountNumber', record);
  const ifscCode = textAt('ifscCode', record) ?? textAt('ifsc', record);
  if (!accountNumber || !ifscCode) return [];
  const bankName = textAt('institution', record) ?? textAt('bankName', record);
  const tags = listAt('bankFeaturesTag', record) ?? [];
  const uid = idAt('uid', record);
  const isForRefund = tags.includes(REFUND);
  return [{ uid, accountNumber, ifscCode, bankName, isForRefund, takesExcess: tags.includes(EXCESS) }];
}

export const readAccounts = (): Promise<RefundAccount[]> =>
  new APIService(API_URLS.getUserAccountsV2, {
    validator: (answer) =>
      (recordsAt('cardHolderBankDetails', recordValidator(answer)) ?? []).flatMap(accountOf),
  }).sendRequest();

/** The account from which the deposit was paid. */
const readDepositAccount = (): Promise<RefundAccount> =>
  new APIService(API_URLS.unmaskedAccountDetails, {
    validator: (answer) => needed(accountOf(answer)[0], 'account'),
  }).sendRequest();

/** The account that gets the deposit; the deposit's own, still to be proved, where none was. */
export async function readRefundAccount(): Promise<RefundAccount> {
  const accounts = await readAccounts();
  return accounts.find(({ isForRefund }) => isForRefund) ?? readDepositAccount();
}

export const resultOf = (answer: unknown): VerificationResult => ({
  status: flagAt('status', answer) === true,
  nameMatched: flagAt('nameMatched', answer) === true,
  nameMismatched: flagAt('nameMismatched', answer) === true,
  accountNo: textAt('accountNo', answer),
  ifscCode: textAt('ifscCode', answer),
  bankName: textAt('bankName', answer),
});

const verifyAccount = ({ accountNumber, ifscCode }: RefundAccount): Promise<VerificationResult> =>
  new APIService(API_URLS.accountVerificationV3, {
    method: 'POST',
    body: { bankAccountNo: accountNumber, bankIfsc: ifscCode, feature: REFUND },
    validator: (answer) => {
      needed(flagAt('status', answer), 'status');
      return resultOf(answer);
    },
  }).sendRequest();

/**
 * Sends a rupee to the account, to see whose it is. Where the answer is lost, an account that gets the deposit
 * now was proved; of any other nothing is known.
 */
export async function proveAccount(account: RefundAccount): Promise<VerificationResult> {
  let failure: unknown;
  const send = () =>
    verifyAccount(account).catch((error) => {
      failure = error;
      throw error;
    });
  const outcome = await makeChange(send, readAccounts);
  if (outcome.is === 'made') return outcome.answer;
  if (outcome.is === 'refused') throw failure;
  const { accountNumber: accountNo, ifscCode, bankName } = account;
  const isProved = outcome.holds?.some((each) => each.accountNumber === accountNo && each.isForRefund);
  if (!isProved) throw failure;
  return { status: true, nameMatched: true, nameMismatched: false, accountNo, ifscCode, bankName };
}

/** "xxxx9012"; nothing where no number is known. */
export const hiddenNumber = (number: string | undefined, mask = 'xxxx'): string =>
  number ? mask + number.slice(-4) : '';
