import { formatDate } from '../../../core/helpers/dates';
import { numberAt, stringAt } from '../../../core/helpers/lookups';

/** Converts an identifier to sentence case: "TERM_DEPOSIT" or "termDeposit" → "Term deposit". */
export function sentenceCase(name = ''): string {
  const words = name.replace(/([a-z])([A-Z])/g, '$1 $2').split(/[^\p{L}\d]+/u);
  const text = words.filter(Boolean).join(' ').toLowerCase();
  return text.slice(0, 1).toUpperCase() + text.slice(1);
}

/** Units of time in ascending order. The number says how many of them make up the next unit: 60 minutes are an hour. */
const units: readonly (readonly [name: string, count: number])[] = [
  ['minute', 60],
  ['hour', 24],
  ['day', 30],
  ['month', 12],
  ['year', Number.POSITIVE_INFINITY],
];

/**
 * Formats a duration in its largest unit: 90 days → "3 months", 12 months → "a year". Returns "" if the data isn't a
 * duration.
 */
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

/** Formats a date in the phone's time zone. Returns "" if the field isn't a valid date. */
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

/** Texts on the consent page that describe what the customer agrees to. */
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
