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

/** Returns the text of a field. Undefined if the field is empty or no text. */
export function textIn(record: unknown, name: string): string | undefined {
  const value = checkForKey(name, record, true);
  return typeof value === 'string' && value !== '' ? value : undefined;
}

/** Returns the known fields of a push notification as texts, because long ids would lose digits as numbers. */
export function pushFieldsOf(data: unknown): PushFields {
  const fields: PushFields = {};
  for (const name of names) {
    const value = checkForKey(name, data, true) ?? undefined;
    if (value !== undefined) fields[name] = typeof value === 'string' ? value : JSON.stringify(value);
  }
  return fields;
}
