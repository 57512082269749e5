import { getDefinedKeysFromData } from '../../../core/helpers/lookups';
import { APPLICATION_FORM_DATA } from '../../../core/records/APPLICATION_FORM_DATA';

// The steps of the application keep what is entered in one record until it is sent as a whole.

/** What the record holds under these keys, for a page's own state. */
export const assignDirectDataToState = <Key extends keyof typeof APPLICATION_FORM_DATA>(
  keys: readonly Key[],
) => getDefinedKeysFromData(APPLICATION_FORM_DATA, keys);

/** Keeps what a page holds under these keys, as trimmed texts. Other keys of the record stay as they were. */
export function assignStateToDirectData(
  keys: readonly string[],
  state: Readonly<Record<string, unknown>>,
): void {
  const kept = Object.entries(state)
    .filter(([key]) => keys.includes(key))
    .map(([key, value]) => [key, String(value ?? '').trim()]);
  Object.assign(APPLICATION_FORM_DATA, Object.fromEntries(kept));
}
