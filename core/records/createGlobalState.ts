import { onSessionEnd } from '../session/endSession';
import { isCell, observable } from './observable';

export type { Cell } from './observable';

/**
 * A process-wide record through which one part of the app hands data to another. When the session ends it
 * goes back to its defaults, but for the fields in `kept`.
 */
export function createGlobalState<T extends object>(defaults: () => T, kept: readonly (keyof T)[] = []): T {
  const record = observable(defaults());

  onSessionEnd(() => {
    const initial = defaults();
    for (const key of Object.keys({ ...record, ...initial }) as (keyof T)[]) {
      if (kept.includes(key)) continue;
      const cell = record[key];
      const value = initial[key];
      // A caller who holds a cell must see it emptied.
      if (isCell(cell) && isCell(value)) cell[0] = value[0];
      else if (key in initial) record[key] = value;
      else delete record[key];
    }
  });

  return record;
}
