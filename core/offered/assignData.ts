import type { Picking } from '../helpers/getAssignedDataSync';
import { checkForKey } from '../helpers/lookups';

/** Writes the keys into `objToAssign` under the old name and, where there is one, under the new name too. */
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
