import { required } from '../../../core/errors/basicValidators';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames } from '../../../core/errors/QuorvelError';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { idAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { readBeforeSending } from '../../../core/requests/sendOnce';
import { type AccountEntry, ifscOf } from '../../../shared/bank-verification/entry/accountEntry';
import { savedAccounts } from '../../../shared/bank-verification/savedAccounts';
import { sendRupee } from '../../../shared/bank-verification/sendRupee';

export type Addition =
  | { is: 'added'; uid: string }
  /** According to the bank, the account belongs to another person. */
  | { is: 'otherName' }
  /** `status` is the HTTP status. Undefined if nothing was sent. */
  | { is: 'refused'; status: number | undefined };

const operation = 'pennyValidateBankAccount in BankAccount Profile';

async function send(body: { accountNumber: string; ifscCode: string }): Promise<Addition> {
  const answer = await apiFetchInstance(API_URLS.bankAccounts, 'POST', body);
  const { status, data } = answer;
  if (status === 200) return { is: 'added', uid: required(idAt('data.uid', data), 'uid') };
  if (status === 400 && stringAt('message', data) === 'NAME_NOT_MATCHED') return { is: 'otherName' };
  throw createQuorvelError(`Resp ${status} in ${operation}`, undefined, errorNames.ValidatorFailed, answer);
}

/**
 * Verifies a bank account with a payment of ₹1 and saves it. If the response is lost, checks if the list of saved
 * accounts contains the new account. Returns undefined if the session has expired or the result is unknown. The
 * customer has already seen a message in both cases.
 */
export async function addAccount({
  accNo: accountNumber,
  ifsc,
}: AccountEntry): Promise<Addition | undefined> {
  const ifscCode = ifscOf(ifsc);
  let before: readonly string[] = [];
  try {
    const addition = await sendRupee({
      id: `${accountNumber} ${ifscCode}`,
      async send() {
        before = (await readBeforeSending(savedAccounts.ensureData)).map(({ uid }) => uid);
        return send({ accountNumber, ifscCode });
      },
      operation,
      async find(): Promise<Addition | undefined> {
        const added = (await savedAccounts.refetch()).find(
          (account) => account.accountNumber === accountNumber && !before.includes(account.uid),
        );
        return added && { is: 'added', uid: added.uid };
      },
      name: `Bank account ${getMaskedNumber(accountNumber, { mask: 'xxxx' })}`,
    });
    savedAccounts.invalidate();
    return addition;
  } catch (error) {
    return isSessionExpired(error) ? undefined : { is: 'refused', status: httpStatusOf(error) };
  }
}
