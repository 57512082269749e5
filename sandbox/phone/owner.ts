import { keyValueStore } from '../../platform/keyValueStore';
import { accountOf, phone } from './phone';

/** Whose phone it is. */
export interface Owner {
  /** The addresses of the accounts for other services. */
  emails: string[];
  /** How many people are in the contacts beside those of every phone. */
  otherContacts: number;
}

/** The phone knows its owner after a new start of the app too. */
const KEY = 'sandbox.owner';

function obey({ emails, otherContacts }: Owner): void {
  phone.accounts = emails.map(accountOf);
  phone.otherContacts = otherContacts;
}

export async function keepOwner(owner: Owner): Promise<void> {
  obey(owner);
  await keyValueStore.set(KEY, JSON.stringify(owner));
}

export async function readOwner(): Promise<void> {
  const kept = await keyValueStore.get(KEY);
  if (kept) obey(JSON.parse(kept));
}

/** Somebody's SIM card is in this phone: they use it, beside those who did so far. */
export function addOwner({ emails, otherContacts }: Owner): Promise<void> {
  const known = phone.accounts.map(({ email }) => email);
  return keepOwner({ emails: [...new Set([...emails, ...known])], otherContacts });
}
