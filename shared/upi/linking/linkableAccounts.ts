import { objectAt } from '../../../core/helpers/lookups';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import type { UpiAccount } from '../../paymentSdk/sdkMessages';

/** An account that can be chosen; it has a UPI ID once it is linked. */
export interface LinkableAccount {
  vpa?: string;
  account: UpiAccount;
}

/** What a bank finds. Some answers nest the account once more. */
export const linkable = (account: UpiAccount): LinkableAccount => ({
  account: objectAt('account', account) ?? account,
});

/** What the customer has chosen: the card's own account, or the one at that place of the list shown. */
export type AccountSelection =
  { type: 'QUORVEL'; index: number | null } | { type: 'OTHER'; index: number } | { type: null; index: null };

export const noSelection: AccountSelection = { type: null, index: null };

/** The card's own credit account. Where two are at the card's bank nobody can say which it is. */
export function getQuorvelFromAccounts(accounts: readonly LinkableAccount[]): UpiAccount | undefined {
  const { iin } = RupayActivation.config;
  const found = accounts.filter(({ account }) => iin && account.bankCode === iin);
  return found.length === 1 ? found[0].account : undefined;
}
