import { useEffect } from 'react';
import { getDefinedKeysFromData } from '../../../core/helpers/lookups';
import { APPLICATION_FORM_DATA } from '../../../core/records/APPLICATION_FORM_DATA';
import { createDraft } from '../../../shared/application/drafts';

// The steps of the application keep what is entered in one record until it is sent as a whole.

/** The same on the phone, for who comes back to the application after the app has ended. */
export const enteredData = createDraft<Partial<typeof APPLICATION_FORM_DATA>>('application', {});

/** What the record holds under these keys, for a page's own state. */
export const assignDirectDataToState = <Key extends keyof typeof APPLICATION_FORM_DATA>(
  keys: readonly Key[],
) => getDefinedKeysFromData({ ...APPLICATION_FORM_DATA, ...enteredData.get() }, keys);

/** Keeps what a page holds under these keys, as trimmed texts. Other keys of the record stay as they were. */
export function assignStateToDirectData(
  keys: readonly string[],
  state: Readonly<Record<string, unknown>>,
): void {
  const entries = Object.entries(state)
    .filter(([key]) => keys.includes(key))
    .map(([key, value]) => [key, String(value ?? '').trim()]);
  const kept = Object.fromEntries(entries);
  Object.assign(APPLICATION_FORM_DATA, kept);
  enteredData.keep(kept);
}

/** Keeps what a page holds with each change of it, whichever way the page is left. */
export function useKeptData(keys: readonly string[], state: Readonly<Record<string, unknown>>): void {
  useEffect(() => assignStateToDirectData(keys, state), [keys, state]);
}
