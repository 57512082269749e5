import { checkForKey } from './lookups';

export interface Picking {
  /** New names by old ones. */
  enums?: Readonly<Record<string, string>>;
  keys?: readonly string[];
  data?: unknown;
  /** Called with the value; by old name. */
  // biome-ignore lint/suspicious/noExplicitAny: each formatter names the type of the value it is for
  formatters?: Readonly<Record<string, (value: any) => unknown>>;
}

/** Copies the keys that `data` has into a new record, each under its new name where it has one. */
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
