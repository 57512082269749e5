import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { findMissingArgsInNested, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { onSessionEnd } from '../../../core/session/endSession';
import type { SdkEvent, UpiAccount, VpaAccount } from '../../paymentSdk/sdkMessages';
import { setLinkedAccounts, type UpiNumber, updateUpiNumbers } from './upiRequests';

// Accounts that the customer can pay from on this phone.

let linkedAccounts: readonly VpaAccount[] = [];
onSessionEnd(() => replaceVpaAccounts([]));

export const getVpaAccounts = (): readonly VpaAccount[] => linkedAccounts;

export function replaceVpaAccounts(accounts: readonly VpaAccount[]): void {
  linkedAccounts = [];
  addVpaAccounts(accounts);
}

const isSame = (one: VpaAccount, other: VpaAccount) =>
  one.vpa === other.vpa && one.account.referenceId === other.account.referenceId;

/** Adds linked accounts. An account that is already in the list is updated. */
export function addVpaAccounts(accounts: readonly VpaAccount[]): void {
  const merged = [...linkedAccounts];
  for (const account of accounts) {
    const known = merged.findIndex((other) => isSame(other, account));
    if (known >= 0) merged[known] = account;
    else merged.push(account);
  }
  linkedAccounts = merged;
}

/** Marks that the account has a UPI PIN, so that the app doesn't ask the customer to set one. */
export function markPinSet(referenceId: string): void {
  linkedAccounts = linkedAccounts.map(({ vpa, account }) =>
    account.referenceId === referenceId
      ? { vpa, account: { ...account, mpinSet: 'true' } }
      : { vpa, account },
  );
}

/** Returns the accounts in a response of the SDK. Undefined if the response has no list. */
export const vpaAccountsIn = (payload: unknown): VpaAccount[] | undefined =>
  objectsAt('vpaAccounts', payload)?.flatMap((item) => {
    const vpa = stringAt('vpa', item);
    const [account] = [item.account].filter((value) => typeof value === 'object' && value !== null);
    // This cast is safe, because all fields of `UpiAccount` are optional.
    return vpa && account ? [{ vpa, account: account as UpiAccount }] : [];
  });

const names = {
  bankName: 'bankName',
  bankCode: 'bankCode',
  ifsc: 'ifsc',
  type: 'accountType',
  isPrimary: 'primary',
  maskedAccountNumber: 'accountNumber',
  referenceId: 'accountReferenceId',
  mpinSet: 'mpinSet',
} as const;

/** Converts an account of the SDK to the backend's field names. */
export const accountMapper = (account: UpiAccount): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(names).flatMap(([name, sent]) => (name in account ? [[sent, account[name]]] : [])),
  );

/** Reports the accounts and UPI numbers of this phone to the backend. */
export async function updateAccountsAfterSession(
  vpaAccounts: readonly VpaAccount[],
  upiNumbers?: readonly UpiNumber[],
): Promise<void> {
  const accounts = new Map<string, object[]>();
  for (const { vpa, account } of vpaAccounts)
    accounts.set(vpa, [...(accounts.get(vpa) ?? []), accountMapper(account)]);
  await updateUpiNumbers({ upiNumbers });
  await setLinkedAccounts({ vpaList: [...accounts].map(([vpa, own]) => ({ vpa, accounts: own })) });
}

/** Stores the accounts that the SDK returns after linking, and reports them to the backend. */
export async function updateAccounts(answer: SdkEvent): Promise<void> {
  const paths = ['payload.vpaAccounts.accounts', 'payload.vpaAccounts.vpa'];
  const { missingArgs } = findMissingArgsInNested(paths, answer);
  const accounts = objectsAt(paths[0], answer);
  const vpa = stringAt(paths[1], answer);
  if (!accounts || !vpa) {
    const missing = missingArgs.length > 0 ? missingArgs : [accounts ? 'vpa' : 'accounts'];
    const message = `${missing.join(', ')} missing in the updateAccounts`;
    throw createQuorvelUPIError(message, errorNames.MissingValues);
  }
  addVpaAccounts(accounts.map((account) => ({ vpa, account })));
  if (accounts.length > 0)
    await setLinkedAccounts({ vpaList: [{ vpa, accounts: accounts.map(accountMapper) }] });
}
