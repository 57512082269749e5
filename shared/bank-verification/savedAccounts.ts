import { createQuorvelError } from '../../core/errors/errorFactory';
import { isUnanswered } from '../../core/errors/isUnanswered';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { showErrorToast } from '../../core/errors/showErrorToast';
import { idAt, objectsAt, stringAt, stringsAt } from '../../core/helpers/lookups';
import { EventLogger } from '../../core/logging/EventLogger';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { changeSetting } from '../../core/requests/changeSetting';
import { createQuery } from '../../core/requests/createQuery';

/** Kind of refund. "ECRA": credit balance of the card. "SCCA": fixed deposit that secures the card. */
type RefundFeature = 'ECRA' | 'SCCA';

export interface SavedAccount {
  uid: string;
  bankName?: string;
  accountNumber?: string;
  ifscCode?: string;
  accountHolderName?: string;
  /** UPI ID, if the account was added without an account number. */
  bankVpa?: string;
  bankFeaturesTag: string[];
}

function savedAccountOf(record: unknown): SavedAccount[] {
  const uid = idAt('uid', record);
  if (!uid) return [];
  return [
    {
      uid,
      bankName: stringAt('bankName', record),
      accountNumber: idAt('accountNumber', record),
      ifscCode: stringAt('ifscCode', record),
      accountHolderName: stringAt('accountHolderName', record),
      bankVpa: stringAt('bankVpa', record),
      bankFeaturesTag: stringsAt('bankFeaturesTag', record) ?? [],
    },
  ];
}

export function accountsValidator(answer: unknown): SavedAccount[] {
  const accounts = objectsAt('cardHolderBankDetails', answer)?.flatMap(savedAccountOf);
  if (accounts) return accounts;
  throw createQuorvelError(
    'The response contains no accounts',
    services.DashboardProfile,
    errorNames.ValidatorFailed,
  );
}

export const savedAccounts = createQuery({
  request: () => new APIService(API_URLS.bankAccounts, { validator: accountsValidator }).sendRequest(),
});

function tellRefusal(error: unknown): void {
  const refusals = {
    417: 'This account is enabled for excess credit refund. Please assign another account before disabling this.',
  };
  showErrorToast(error, refusals, 'Some problem occurred');
}

interface PayBackOptions {
  /**
   * Page and method for the analytics event that is sent if the backend doesn't respond. Without `caller`, no event is
   * sent.
   */
  caller?: { pageName: string; methodName: string };
  tell?: (error: unknown) => void;
}

/**
 * Selects the bank account for one kind of refunds (`featureUid`). Returns true if the backend has confirmed the
 * change.
 */
export async function payBackTo(
  bankUid: string,
  featureUid: RefundFeature,
  { caller, tell = tellRefusal }: PayBackOptions,
): Promise<boolean> {
  const request = new APIService(API_URLS.updateBankAccount, {
    method: 'PUT',
    body: {
      disableBankAccount: false,
      bankUid,
      featureUpdateList: [{ featureUid, enabled: true }],
    },
  });
  const send = () =>
    request.sendRequest().catch((error) => {
      if (caller && isUnanswered(error)) EventLogger.errorEvent({ ...caller, error });
      throw error;
    });
  const { isInForce, error } = await changeSetting({
    id: `refunds ${featureUid}`,
    send,
    query: savedAccounts,
    isInForce: (accounts) =>
      accounts.some(({ uid, bankFeaturesTag }) => uid === bankUid && bankFeaturesTag.includes(featureUid)),
    note() {
      // Also moves the refund tag in the cached list, because reloading the list may fail.
      savedAccounts.updateData((accounts) =>
        accounts.map((account) => {
          const others = account.bankFeaturesTag.filter((tag) => tag !== featureUid);
          return { ...account, bankFeaturesTag: account.uid === bankUid ? [...others, featureUid] : others };
        }),
      );
      savedAccounts.invalidate();
    },
    texts: {
      made: 'Your bank account for refunds has been changed',
      notMade: 'We couldn’t change your bank account for refunds. Please try again.',
    },
  });
  if (isInForce === false) tell(error);
  return isInForce === true;
}
