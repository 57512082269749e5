import { onSessionEnd } from '../session/endSession';
import { isCell, observable } from './observable';

export type { Cell } from './observable';

/**
 * Creates a global object that different parts of the app share. When the session ends, all fields are reset to their
 * defaults, except the fields in `kept`.
 */
export function createGlobalState<T extends object>(defaults: () => T, kept: readonly (keyof T)[] = []): T {
  const record = observable(defaults());

  onSessionEnd(() => {
    const initial = defaults();
    for (const key of Object.keys({ ...record, ...initial }) as (keyof T)[]) {
      if (kept.includes(key)) continue;
      const cell = record[key];
      const value = initial[key];
      // Replaces element 0 of a `Cell`, but not the array itself, because other code may hold a reference to the array.
      if (isCell(cell) && isCell(value)) cell[0] = value[0];
      else if (key in initial) record[key] = value;
      else delete record[key];
    }
  });

  return record;
}
