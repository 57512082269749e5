/*
 * Chooses the step that account linking opens on, from the RuPay state and the accounts that are
 * already linked. The bank is searched for the card's account only if RuPay is activated and that
 * account isn't among the linked ones. A failed load of the linked accounts counts as an empty
 * list, so the customer still gets a first step.
 */
import { RupayActivation } from '../../card/rupay/RupayActivation';
import type { UpiAccount, VpaAccount } from '../../paymentSdk/sdkMessages';
import { bankAccountTypes, type UiState } from '../bridge/upiEnums';
import { getUpiLinkedAccounts } from '../bridge/upiRunners';
import { linkedAccounts } from './AccountLinking';
import { type AccountSelection, getQuorvelFromAccounts, linkable } from './linkableAccounts';

interface StartingPoint {
  uiState: UiState;
  quorvelAccount?: { account: UpiAccount };
  otherAccounts?: readonly VpaAccount[];
  selectedAccount?: AccountSelection;
}

const handleNoAccounts = (otherAccounts: readonly VpaAccount[]): StartingPoint => ({
  uiState: otherAccounts.length > 0 ? 'ACCOUNTS_WITHOUT_QUORVEL' : 'BANK_SELECTION',
  otherAccounts,
});

/** Returns the first step of account linking. Suggests the customer's RuPay card first if it can be linked. */
export async function getPayload(): Promise<StartingPoint> {
  const { state, config, getRupayState } = RupayActivation;
  const rupay = await getRupayState();
  const known = await linkedAccounts().catch(() => []);
  // Without an `iin`, `getQuorvelFromAccounts` can't match any account to the card, so a search
  // would be pointless.
  if (rupay === state.NOT_ELIGIBLE || !config.iin) return handleNoAccounts(known);
  if (rupay !== state.ACTIVATED || getQuorvelFromAccounts(known)) return { uiState: 'BANK_SELECTION' };

  // If the customer's Quorvel card can't be loaded, the customer can still link other accounts.
  const { otherAccounts } = await getUpiLinkedAccounts({
    bank: config.iin,
    accountType: bankAccountTypes.CREDIT,
  }).catch(() => ({ otherAccounts: [] }));
  // Two accounts at the card's bank also give undefined here, and the customer then continues with
  // the accounts already linked.
  const account = getQuorvelFromAccounts(otherAccounts.map(linkable));
  if (!account) return handleNoAccounts(known);
  return {
    uiState: 'ACCOUNTS_WITH_QUORVEL',
    quorvelAccount: { account },
    otherAccounts: known,
    selectedAccount: { type: 'QUORVEL', index: 0 },
  };
}
