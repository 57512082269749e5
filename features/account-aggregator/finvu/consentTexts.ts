import { formatDate } from '../../../core/helpers/dates';
import { numberAt, stringAt } from '../../../core/helpers/lookups';

/** "Term deposit" for "TERM_DEPOSIT" and "termDeposit". */
export function sentenceCase(name = ''): string {
  const words = name.replace(/([a-z])([A-Z])/g, '$1 $2').split(/[^\p{L}\d]+/u);
  const text = words.filter(Boolean).join(' ').toLowerCase();
  return text.slice(0, 1).toUpperCase() + text.slice(1);
}

/** How many of each make up the next one. */
const units: readonly (readonly [name: string, count: number])[] = [
  ['minute', 60],
  ['hour', 24],
  ['day', 30],
  ['month', 12],
  ['year', Number.POSITIVE_INFINITY],
];

/** "a month", "3 months", "a year": in the largest unit that it fills. Empty for what is no duration. */
export function durationInWords(duration: unknown): string {
  const unit = stringAt('unit', duration)?.toLowerCase().replace(/s$/, '');
  let value = numberAt('value', duration) ?? 0;
  if (unit === 'week') value *= 7;
  let place = units.findIndex(([name]) => name === (unit === 'week' ? 'day' : unit));
  if (place < 0 || value <= 0) return '';
  while (value >= units[place][1]) {
    value /= units[place][1];
    place += 1;
  }
  const [name] = units[place];
  const count = Math.max(1, Math.round(value));
  if (count > 1) return `${count} ${name}s`;
  return `${name === 'hour' ? 'an' : 'a'} ${name}`;
}

/** In the phone's time zone; empty for what is no date. */
function dateAt(path: string, record: unknown, pattern: string): string {
  const date = new Date(stringAt(path, record) ?? '');
  return Number.isNaN(date.getTime()) ? '' : formatDate(date, pattern);
}

const everyIn = (words: string, duration: unknown) => {
  const phrase = durationInWords(duration);
  return phrase && `Information will be fetched ${words} ${phrase}`;
};

interface HeadedText {
  header: string;
  subText: string;
}

/** What the customer agrees to, in words. */
export interface ConsentTexts {
  purposeText: string;
  consentHeaderText: string;
  frequency: HeadedText;
  dataTimeRange: HeadedText;
}

export function consentTextsOf(details: Record<string, unknown>): ConsentTexts {
  const kind = sentenceCase(stringAt('fetchType', details));
  const until = dateAt('DataDateTimeRange.to', details, 'MMMM YYYY');
  const [from, to] = ['from', 'to'].map((end) => dateAt(`DataDateTimeRange.${end}`, details, 'Do MMM YYYY'));
  const consent = kind && `${kind} consent`;
  return {
    purposeText: stringAt('Purpose.text', details) ?? '',
    consentHeaderText: until ? `${consent || 'Consent'} till ${until}` : consent,
    frequency: { header: kind, subText: everyIn('every', details.Frequency) },
    dataTimeRange: {
      header: from && to && `From ${from} to ${to}`,
      subText: everyIn('for', details.DataLife),
    },
  };
}
