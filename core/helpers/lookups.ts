/**
 * Reads of loose records: backend answers, route parameters, SDK events. A record that is null or absent
 * holds nothing; a key whose value is null exists. A path reads "cardDetailsList[0].network".
 *
 * `checkForKey<string>('status', body)` names the type that the caller expects; nothing checks it.
 */

/** Whether the key exists, and its value. */
export type Lookup<T = unknown> = [exists: boolean, value: T | undefined];

export const namesOf = (path: string): string[] => path.match(/[^.[\]]+/g) ?? [];
export const lastNameOf = (path: string): string => path.slice(path.lastIndexOf('.') + 1);

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

// A response or an error keeps its fields on its prototype, so not only own keys count.
const holds = (record: object, name: string): boolean =>
  Object.hasOwn(record, name) || (name in record && !(name in Object.prototype));

function lookUp(names: readonly string[], record: unknown): Lookup {
  let value = record;
  for (const name of names) {
    if (!isObject(value) || !holds(value, name)) return [false, undefined];
    value = value[name];
  }
  return names.length > 0 ? [true, value] : [false, undefined];
}

/** With `valueOnly` it answers the value alone. */
export function checkForKey<T = unknown>(key: string, record: unknown, valueOnly?: false): Lookup<T>;
export function checkForKey<T = unknown>(key: string, record: unknown, valueOnly: true): T | undefined;
export function checkForKey(key: string, record: unknown, valueOnly = false): unknown {
  const found = lookUp([key], record);
  return valueOnly ? found[1] : found;
}

export function checkInNested<T = unknown>(path: string, record: unknown, valueOnly?: false): Lookup<T>;
export function checkInNested<T = unknown>(path: string, record: unknown, valueOnly: true): T | undefined;
export function checkInNested(path: string, record: unknown, valueOnly = false): unknown {
  const found = lookUp(namesOf(path), record);
  return valueOnly ? found[1] : found;
}

// What stands at the path of a loose record, where it is of that type; anything else counts as absent. An empty
// path is the record itself.

const at = (path: string, record: unknown) => (path === '' ? record : checkInNested(path, record, true));

/** A blank text counts as absent too. */
export function stringAt(path: string, record: unknown): string | undefined {
  const value = at(path, record);
  return typeof value === 'string' && value.trim() !== '' ? value : undefined;
}

export function numberAt(path: string, record: unknown): number | undefined {
  const value = at(path, record);
  return typeof value === 'number' && Number.isFinite(value) ? value : undefined;
}

/** An id, which comes as a number from one place and as text from another. */
export function idAt(path: string, record: unknown): string | undefined {
  return stringAt(path, record) ?? numberAt(path, record)?.toString();
}

/** Returns the boolean at the path. The backend also sends booleans as the strings "true" and "false". */
export function booleanAt(path: string, record: unknown): boolean | undefined {
  const value = at(path, record);
  if (value === 'true') return true;
  if (value === 'false') return false;
  return typeof value === 'boolean' ? value : undefined;
}

export function objectAt(path: string, record: unknown): Record<string, unknown> | undefined {
  const value = at(path, record);
  return isObject(value) && !Array.isArray(value) ? value : undefined;
}

/** The records of a list; what is none is left out. */
export function objectsAt(path: string, record: unknown): Record<string, unknown>[] | undefined {
  const isRecord = (item: unknown) => isObject(item) && !Array.isArray(item);
  return arrayAt(path, record)?.filter(isRecord) as Record<string, unknown>[] | undefined; // Just looked at.
}

/** Its items are still to be looked at. */
export function arrayAt(path: string, record: unknown): unknown[] | undefined {
  const value = at(path, record);
  return Array.isArray(value) ? value : undefined;
}

/** The texts of a list; what is none is left out. */
export const stringsAt = (path: string, record: unknown): string[] | undefined =>
  arrayAt(path, record)?.filter((item) => typeof item === 'string');

/**
 * Whether the record holds all of the keys. Without keys: whether an underwriting answer says anything of
 * the application, for which one of three is enough.
 */
export function checkForAllKeys(record: unknown, keys?: readonly string[]): boolean {
  if (keys) return keys.every((key) => checkForKey(key, record)[0]);
  return ['offers', 'missingData', 'processingData'].some((key) => checkForKey(key, record)[0]);
}

export interface MissingArgs {
  missingArgs: string[];
  isMissing: boolean;
  /** The values found. */
  data: Record<string, unknown>;
}

/** Which of the paths the record lacks; names and values go by the whole path. */
export function findMissingArgs(paths: readonly string[], record: unknown): MissingArgs {
  const missingArgs: string[] = [];
  const data: Record<string, unknown> = {};
  for (const path of paths) {
    const [exists, value] = checkInNested(path, record);
    if (exists) data[path] = value;
    else missingArgs.push(path);
  }
  return { missingArgs, isMissing: missingArgs.length > 0, data };
}

/** The same by each path's last name: "x.y" answers as y. A path that ends in "?" may be absent. */
export function findMissingArgsInNested(paths: readonly string[], record: unknown): MissingArgs {
  const found = findMissingArgs(
    paths.map((path) => path.replace(/\?$/, '')),
    record,
  );
  const missingArgs = found.missingArgs.filter((path) => !paths.includes(`${path}?`)).map(lastNameOf);
  const data = Object.fromEntries(
    Object.entries(found.data).map(([path, value]) => [lastNameOf(path), value]),
  );
  return { missingArgs, isMissing: missingArgs.length > 0, data };
}

/** Writes the value at the path; records and lists on the way there are made where they are missing. */
export function setInNested(path: string, value: unknown, record: object): void {
  const names = namesOf(path);
  const last = names.pop();
  if (last === undefined) return;
  const positions = new Set(Array.from(path.matchAll(/\[(\d+)\]/g), ([, position]) => position));
  let inner = record as Record<string, unknown>;
  names.forEach((name, step) => {
    const next = Object.hasOwn(inner, name) ? inner[name] : undefined;
    if (isObject(next)) inner = next;
    else {
      const made = (positions.has(names[step + 1] ?? last) ? [] : {}) as Record<string, unknown>;
      inner[name] = made;
      inner = made;
    }
  });
  inner[last] = value;
}

export function getDefinedKeysFromData<T extends object, Key extends keyof T>(
  record: T,
  keys: readonly Key[],
): Partial<Pick<T, Key>> {
  const picked: Partial<Pick<T, Key>> = {};
  for (const key of keys) if (record?.[key] !== undefined) picked[key] = record[key];
  return picked;
}
