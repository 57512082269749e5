import type { Picking } from '../helpers/getAssignedDataSync';
import { checkForKey } from '../helpers/lookups';

/**
 * Copies the given keys from `data` into `objToAssign`. If a key has a new name in `enums`, the value is stored under
 * both names.
 */
export async function assignData({
  enums = {},
  keys = [],
  data,
  formatters = {},
  objToAssign = {},
}: Picking & { objToAssign?: object }): Promise<true> {
  for (const key of keys) {
    const [exists, found] = checkForKey(key, data);
    if (!exists) continue;
    const value = formatters[key] ? await formatters[key](found) : found;
    Object.assign(objToAssign, { [key]: value }, enums[key] && { [enums[key]]: value });
  }
  return true;
}
