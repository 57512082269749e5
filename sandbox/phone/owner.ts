import { keyValueStore } from '../../platform/keyValueStore';
import { accountOf, phone } from './phone';

export interface Owner {
  /** Email addresses of the accounts on the phone, such as Google accounts. */
  emails: string[];
  /** Number of contacts in addition to the usual sample contacts. */
  otherContacts: number;
}

/** The owner is stored, because the phone must keep its owner after a restart of the app. */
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

/** Adds a person to the phone after a SIM binding with their number. Accounts of earlier owners stay. */
export function addOwner({ emails, otherContacts }: Owner): Promise<void> {
  const known = phone.accounts.map(({ email }) => email);
  return keepOwner({ emails: [...new Set([...emails, ...known])], otherContacts });
}
