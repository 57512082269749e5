import { keyValueStore } from '../../platform/keyValueStore';
import { accountOf, phone } from './phone';

export interface Owner {
  /** Email IDs of the accounts on the simulated phone, such as Google accounts. */
  emails: string[];
  /** Number of contacts on the phone, in addition to the sample contacts that every simulated phone has. */
  otherContacts: number;
}

/**
 * Storage key of the phone's owner, so that the simulated phone still belongs to the same customer after the app has
 * restarted.
 */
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

/**
 * Adds a customer's email accounts to the simulated phone after an SMS has verified the customer's mobile number.
 * Accounts of earlier owners stay on the phone.
 */
export function addOwner({ emails, otherContacts }: Owner): Promise<void> {
  const known = phone.accounts.map(({ email }) => email);
  return keepOwner({ emails: [...new Set([...emails, ...known])], otherContacts });
}
