import { checkForKey } from './lookups';

/** Replaces placeholders such as "<name>" in all texts. If any value is missing, returns all texts unchanged. */
export function getCustomText<T extends object>(values: unknown, texts: T, pattern = '<(.*?)>'): T {
  let isComplete = true;
  const fill = (text: string) =>
    text.replace(new RegExp(pattern, 'g'), (_placeholder, name: string) => {
      const value = checkForKey(name, values, true);
      if (value === undefined || value === null) isComplete = false;
      return String(value);
    });
  const filled = Object.entries(texts ?? {}).map(([key, text]) => [
    key,
    typeof text === 'string' ? fill(text) : text,
  ]);
  return isComplete ? Object.fromEntries(filled) : texts;
}
