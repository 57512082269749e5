import { checkForKey } from './lookups';

export interface Picking {
  /** Maps old keys to new keys: {limit: 'creditLimit'}. */
  enums?: Readonly<Record<string, string>>;
  keys?: readonly string[];
  data?: unknown;
  /** Functions that format the values, by the key in `data`. */
  // biome-ignore lint/suspicious/noExplicitAny: each formatter names the type of the value it is for
  formatters?: Readonly<Record<string, (value: any) => unknown>>;
}

/** Copies the given keys from `data` into a new object. Keys that are missing in `data` are left out. */
export function getAssignedDataSync({
  enums = {},
  keys = [],
  data,
  formatters = {},
}: Picking): Record<string, unknown> {
  const assigned: Record<string, unknown> = {};
  for (const key of keys) {
    const [exists, value] = checkForKey(key, data);
    if (exists) assigned[enums[key] ?? key] = formatters[key] ? formatters[key](value) : value;
  }
  return assigned;
}
