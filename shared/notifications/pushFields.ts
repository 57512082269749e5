import { checkForKey } from '../../core/helpers/lookups';

const names = [
  'analyticsLabel',
  'notificationType',
  'rrn',
  'transactionId',
  'redirectionType',
  'transactionAmount',
  'currency',
  'merchant',
  'additionalParams',
  'redirectionValue',
  'redirectParam',
] as const;

export type PushFields = Partial<Record<(typeof names)[number], string>>;

/** Returns the text in the field `name`. Returns undefined if the field is empty or isn't a text. */
export function textIn(record: unknown, name: string): string | undefined {
  const value = checkForKey(name, record, true);
  return typeof value === 'string' && value !== '' ? value : undefined;
}

/**
 * Returns the fields that the app uses from a push notification. All values are texts, because long ids would lose
 * digits as numbers.
 */
export function pushFieldsOf(data: unknown): PushFields {
  const fields: PushFields = {};
  for (const name of names) {
    const value = checkForKey(name, data, true) ?? undefined;
    if (value !== undefined) fields[name] = typeof value === 'string' ? value : JSON.stringify(value);
  }
  return fields;
}
