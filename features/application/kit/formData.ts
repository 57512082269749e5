import { useEffect } from 'react';
import { getDefinedKeysFromData } from '../../../core/helpers/lookups';
import { APPLICATION_FORM_DATA } from '../../../shared/application/APPLICATION_FORM_DATA';
import { createDraft } from '../../../shared/application/drafts';

// Data of the application form. Each page adds its fields, and the last page sends them all.

/** Copy of the application form's data on the phone, so that the applicant can continue after a restart of the app. */
const enteredData = createDraft<Partial<typeof APPLICATION_FORM_DATA>>('application', {});

/** Remembers that the application is being sent. The form data stays stored until `endSending` is called. */
export const beginSending = () => enteredData.keep({ alreadyCame: true });

export function endSending(): void {
  enteredData.keep({ alreadyCame: false });
  enteredData.markSent();
}

/**
 * Returns true if an earlier attempt to send the application has failed. The stored form data is then restored, so that
 * the applicant can send the application again.
 */
export function takeUnsent(): boolean {
  if (!enteredData.get().alreadyCame) return false;
  enteredData.keep({ alreadyCame: false });
  Object.assign(APPLICATION_FORM_DATA, enteredData.get());
  return true;
}

/** Returns the fields of the form data that are named in `keys`. Pages use them as their initial state. */
export const assignDirectDataToState = <Key extends keyof typeof APPLICATION_FORM_DATA>(
  keys: readonly Key[],
) => getDefinedKeysFromData({ ...APPLICATION_FORM_DATA, ...enteredData.get() }, keys);

/**
 * Stores the fields of `state` that are named in `keys`, as trimmed text. Other fields of the form data aren't changed.
 */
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

/** Stores the fields of a page after each change, so that the input isn't lost when the applicant leaves the page. */
export function useKeptData(keys: readonly string[], state: Readonly<Record<string, unknown>>): void {
  useEffect(() => assignStateToDirectData(keys, state), [keys, state]);
}
