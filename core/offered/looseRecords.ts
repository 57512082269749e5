import { createQuorvelError } from '../errors/errorFactory';
import { errorNames, services } from '../errors/QuorvelError';
import type { Picking } from '../helpers/getAssignedDataSync';
import { checkForKey, checkInNested, type Lookup, lastNameOf, namesOf } from '../helpers/lookups';
import { assignData } from './assignData';

// Functions that read untyped data, in addition to those in `core/helpers/lookups.ts`.

interface Entry {
  exists: boolean;
  value: unknown;
}

type LastName<Path extends string> = Path extends `${string}.${infer Rest}` ? LastName<Rest> : Path;

export function checkForKeys<Key extends string>(keys: readonly Key[], record: unknown): Record<Key, Entry> {
  const entries = keys.map((key) => {
    const [exists, value] = checkForKey(key, record);
    return [key, { exists, value }];
  });
  return Object.fromEntries(entries);
}

/**
 * Looks up several paths, for example "card.network". The result contains each value under the last part of its path,
 * here `network`.
 */
export function checkForNestedKeys<Path extends string>(
  paths: readonly Path[],
  record: unknown,
): Record<LastName<Path>, Entry> {
  const entries = paths.map((path) => {
    const [exists, value] = checkInNested(path, record);
    return [lastNameOf(path), { exists, value }];
  });
  return Object.fromEntries(entries);
}

export function getAndRemove<T = unknown>(record: object, path: string): T | undefined {
  const names = namesOf(path);
  const last = names.pop();
  const holder = names.length > 0 ? checkInNested(names.join('.'), record, true) : record;
  if (last === undefined || typeof holder !== 'object' || holder === null) return undefined;
  const value = checkForKey<T>(last, holder, true);
  delete (holder as Record<string, unknown>)[last];
  return value;
}

export async function getAssignedData(picking: Picking): Promise<Record<string, unknown>> {
  const objToAssign: Record<string, unknown> = {};
  await assignData({ ...picking, objToAssign });
  return objToAssign;
}

// The functions below are for the `validator` of a request. Most of them throw if a value is missing.

function found<T>([exists, value]: Lookup<T>, name: string): T {
  if (!exists) throw createQuorvelError(`No ${name} found`, services.Default, errorNames.APIFailed);
  return value as T; // This cast isn't checked, so `T` must be the type that the backend really sends.
}

/**
 * Returns the value of a key, or throws if the key is missing. Example: `validator: (data) =>
 * basicValidator<Plan[]>('plans', data)`
 */
export const basicValidator = <T = unknown>(key: string, data: unknown): T =>
  found(checkForKey<T>(key, data), key);

export const basicNestedValidator = <T = unknown>(path: string, data: unknown): T =>
  found(checkInNested<T>(path, data), path);

export const basicFormatter = <T = unknown>(key: string, data: unknown): T | undefined =>
  checkForKey<T>(key, data, true);
