import type { KeyboardTypeOptions } from 'react-native';
import { os } from '../platform/os';

/**
 * Character codes of the digit 0 in Indian scripts, Arabic and Urdu. The codes of the digits 1 to 9 follow directly.
 */
const ZEROS = Array.from('०০੦૦୦௦౦೦൦٠۰', (zero) => zero.charCodeAt(0));

function plain(sign: string): string {
  if (sign === '٫') return '.';
  const code = sign.charCodeAt(0);
  const zero = ZEROS.find((first) => code >= first && code < first + 10);
  return zero === undefined ? sign : String(code - zero);
}

/**
 * Converts the text of a numeric field to the digits 0 to 9 and a decimal point. On an iPhone, a comma typed at the end
 * becomes a decimal point, because the decimal key types a comma in many regions. The comma stays if the customer has
 * only deleted the digits after it.
 */
export function typedFigures(typed: string, before: string, keypad: KeyboardTypeOptions | undefined): string {
  const hasDecimals = keypad === 'numeric' || keypad === 'decimal-pad';
  if (!hasDecimals && keypad !== 'number-pad' && keypad !== 'phone-pad') return typed;
  const text = typed.replace(/[^ -~]/g, plain);
  return hasDecimals && os.name === 'ios' && !before.startsWith(text) ? text.replace(/,$/, '.') : text;
}
