/**
 * Functions that read untyped data: responses of the backend, route parameters, SDK events. Example of a path:
 * "cardDetailsList[0].network". A key exists even if its value is null. If the object itself is null or undefined, all
 * its keys count as missing.
 *
 * The type argument of `checkForKey<string>('status', body)` isn't checked at runtime.
 */

export type Lookup<T = unknown> = [exists: boolean, value: T | undefined];

export const namesOf = (path: string): string[] => path.match(/[^.[\]]+/g) ?? [];
export const lastNameOf = (path: string): string => path.slice(path.lastIndexOf('.') + 1);

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

// Inherited keys also count as existing, because some fields of responses and errors are on the prototype.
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

/** Looks up a key. Returns `[exists, value]`, or only the value if `valueOnly` is true. */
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

// The functions below return the value at a path, or undefined if the value has another type. An empty path means the
// object itself.

const at = (path: string, record: unknown) => (path === '' ? record : checkInNested(path, record, true));

/** Returns the string at the path, or undefined if the string is blank. */
export function stringAt(path: string, record: unknown): string | undefined {
  const value = at(path, record);
  return typeof value === 'string' && value.trim() !== '' ? value : undefined;
}

export function numberAt(path: string, record: unknown): number | undefined {
  const value = at(path, record);
  return typeof value === 'number' && Number.isFinite(value) ? value : undefined;
}

/** Returns the id at the path as a string, because some responses contain ids as numbers. */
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

/** Returns the objects of the array at the path. Items that aren't objects are left out. */
export function objectsAt(path: string, record: unknown): Record<string, unknown>[] | undefined {
  const isRecord = (item: unknown) => isObject(item) && !Array.isArray(item);
  // This cast is safe, because `isRecord` has checked the items.
  return arrayAt(path, record)?.filter(isRecord) as Record<string, unknown>[] | undefined;
}

/** Returns the array at the path. The types of its items aren't checked. */
export function arrayAt(path: string, record: unknown): unknown[] | undefined {
  const value = at(path, record);
  return Array.isArray(value) ? value : undefined;
}

/** Returns the strings of the array at the path. Items that aren't strings are left out. */
export const stringsAt = (path: string, record: unknown): string[] | undefined =>
  arrayAt(path, record)?.filter((item) => typeof item === 'string');

/**
 * Returns true if the object contains all keys. Without `keys`, returns true if the object contains a field of an
 * underwriting response: `offers`, `missingData` or `processingData`.
 */
export function checkForAllKeys(record: unknown, keys?: readonly string[]): boolean {
  if (keys) return keys.every((key) => checkForKey(key, record)[0]);
  return ['offers', 'missingData', 'processingData'].some((key) => checkForKey(key, record)[0]);
}

export interface MissingArgs {
  missingArgs: string[];
  isMissing: boolean;
  /** Values that were found, by path or key. */
  data: Record<string, unknown>;
}

/** Returns the paths that are missing in an object as `missingArgs`, and the values of the other paths as `data`. */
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

/**
 * Like `findMissingArgs`, but the result contains only the last key of each path: "y" for "x.y". A path that ends in
 * "?" is optional.
 */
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

/** Writes a value at a path. Missing objects and arrays in the path are created. */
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
