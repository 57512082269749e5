import { useEffect } from 'react';
import { getDefinedKeysFromData } from '../../../core/helpers/lookups';
import { APPLICATION_FORM_DATA } from '../../../shared/application/APPLICATION_FORM_DATA';
import { createDraft } from '../../../shared/application/drafts';

// The steps of the application keep what is entered in one record until it is sent as a whole.

/** The same on the phone, for whoever comes back to the application after the app has ended. */
const enteredData = createDraft<Partial<typeof APPLICATION_FORM_DATA>>('application', {});

/** All of it goes out now. It is kept until the backend has it. */
export const beginSending = () => enteredData.keep({ alreadyCame: true });

export function endSending(): void {
  enteredData.keep({ alreadyCame: false });
  enteredData.markSent();
}

/** Whether the applicant has sent all of it, and the backend hasn't got it. Then it can be sent again as it is. */
export function takeUnsent(): boolean {
  if (!enteredData.get().alreadyCame) return false;
  enteredData.keep({ alreadyCame: false });
  Object.assign(APPLICATION_FORM_DATA, enteredData.get());
  return true;
}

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
