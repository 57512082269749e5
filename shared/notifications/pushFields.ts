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

/** The text under the name; undefined for an empty one and for anything else. */
export function textIn(record: unknown, name: string): string | undefined {
  const value = checkForKey(name, record, true);
  return typeof value === 'string' && value !== '' ? value : undefined;
}

/** What a push message says about itself, as texts: read as numbers, long ids would lose digits. */
export function pushFieldsOf(data: unknown): PushFields {
  const fields: PushFields = {};
  for (const name of names) {
    const value = checkForKey(name, data, true) ?? undefined;
    if (value !== undefined) fields[name] = typeof value === 'string' ? value : JSON.stringify(value);
  }
  return fields;
}
