import { objectAt } from '../../../core/helpers/lookups';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import type { UpiAccount } from '../../paymentSdk/sdkMessages';

/** Account that the customer can select. `vpa` is undefined until the account is linked. */
export interface LinkableAccount {
  vpa?: string;
  account: UpiAccount;
}

/** Converts an account from a bank search. Some responses nest the data in another `account` field. */
export const linkable = (account: UpiAccount): LinkableAccount => ({
  account: objectAt('account', account) ?? account,
});

/** Selected account: the customer's Quorvel card, or the account at `index` in the displayed list. */
export type AccountSelection =
  { type: 'QUORVEL'; index: number | null } | { type: 'OTHER'; index: number } | { type: null; index: null };

export const noSelection: AccountSelection = { type: null, index: null };

/**
 * Returns the account of the customer's Quorvel card. Undefined if the customer has several accounts at the card's
 * bank, because the app can't tell which of them belongs to the card.
 */
export function getQuorvelFromAccounts(accounts: readonly LinkableAccount[]): UpiAccount | undefined {
  const { iin } = RupayActivation.config;
  const found = accounts.filter(({ account }) => iin && account.bankCode === iin);
  return found.length === 1 ? found[0].account : undefined;
}
