import { getCustomText } from '../../core/helpers/getCustomText';
import { checkForKey } from '../../core/helpers/lookups';

const isKnown = (name: string, values: object) => {
  const value = checkForKey(name, values, true);
  return value !== undefined && value !== null && value !== '';
};

/** Replaces placeholders such as "<itemName>" with their values. A line is left out if one of its values is unknown. */
export function fillLines(lines: readonly string[], values: object): string[] {
  const complete = lines.filter((line) =>
    Array.from(line.matchAll(/<(.*?)>/g)).every(([, name]) => isKnown(name, values)),
  );
  return complete.map((line) => getCustomText(values, { line }).line);
}
