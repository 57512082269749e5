import { keyValueStore } from '../../../../platform/keyValueStore';

const KEY = 'profilePic';

/** Keeps the picture of the account that proved the address. An earlier customer's must not stay. */
export function setProfilePic(photoURL: string | null): void {
  const done = photoURL ? keyValueStore.set(KEY, photoURL) : keyValueStore.remove(KEY);
  done.catch(() => {}); // A missing picture stops nobody.
}
