import type { KeyboardTypeOptions } from 'react-native';
import { os } from '../platform/os';

/** Of India's scripts, of Arabic and of Urdu. In each the other nine digits follow. */
const ZEROS = Array.from('०০੦૦୦௦౦೦൦٠۰', (zero) => zero.charCodeAt(0));

function plain(sign: string): string {
  if (sign === '٫') return '.';
  const code = sign.charCodeAt(0);
  const zero = ZEROS.find((first) => code >= first && code < first + 10);
  return zero === undefined ? sign : String(code - zero);
}

/**
 * What a field for figures understands: digits from 0 to 9, and paise behind a point. The one key that an iPhone has for
 * the point writes a comma in many regions. A comma that a deletion leaves at the end is none of these.
 */
export function typedFigures(typed: string, before: string, keypad: KeyboardTypeOptions | undefined): string {
  const hasDecimals = keypad === 'numeric' || keypad === 'decimal-pad';
  if (!hasDecimals && keypad !== 'number-pad' && keypad !== 'phone-pad') return typed;
  const text = typed.replace(/[^ -~]/g, plain);
  return hasDecimals && os.name === 'ios' && !before.startsWith(text) ? text.replace(/,$/, '.') : text;
}
