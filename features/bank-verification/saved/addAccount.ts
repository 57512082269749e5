import { needed } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { textAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { type AccountEntry, ifscOf } from '../../../shared/bank-verification/entry/accountEntry';
import { savedAccounts } from '../../../shared/bank-verification/savedAccounts';

export type Addition =
  | { is: 'added'; uid: string }
  /** The bank has another name for the account. */
  | { is: 'otherName' }
  | { is: 'refused'; status: number }
  /** Nothing was added, or the list that would tell can't be read. */
  | { is: 'unanswered' };

/**
 * Has the company prove an account by a rupee and keep it. One whose answer is lost may have been added. Undefined: the
 * session has expired.
 */
export async function addAccount({
  accNo: accountNumber,
  ifsc,
}: AccountEntry): Promise<Addition | undefined> {
  const found = async (otherwise: Addition): Promise<Addition> => {
    const accounts = await savedAccounts.readAgain().catch(() => []);
    const uid = accounts.find((account) => account.accountNumber === accountNumber)?.uid;
    return uid ? { is: 'added', uid } : otherwise;
  };
  try {
    const { status, data } = await apiFetchInstance(API_URLS.bankAccounts, 'POST', {
      ifscCode: ifscOf(ifsc),
      accountNumber,
    });
    if (status === 200) {
      savedAccounts.markOld();
      return { is: 'added', uid: needed(textAt('data.uid', data), 'uid') };
    }
    if (status === 400 && textAt('message', data) === 'NAME_NOT_MATCHED') return { is: 'otherName' };
    return status < 500 ? { is: 'refused', status } : await found({ is: 'refused', status });
  } catch (error) {
    if (isSessionExpired(error)) return undefined;
    const addition = await found({ is: 'unanswered' });
    if (addition.is === 'unanswered')
      sendErrorToFirebase(`Error in pennyValidateBankAccount in BankAccount Profile ${error}`);
    return addition;
  }
}
