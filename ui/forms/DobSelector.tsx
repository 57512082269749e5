import { useState } from 'react';
import { parseDate } from '../../core/helpers/dates';
import type { SetValue } from './FieldRecord';
import { InputField } from './InputField';

interface DobSelectorProps {
  type: string;
  label: string;
  /** Date in the format "DD-MM-YYYY". */
  value?: string;
  setValue: SetValue<string>;
  isError?: boolean;
  errMsg?: string | null;
  disabled?: boolean;
}

/** Adds dashes to a date while the customer types or pastes it: "05121990" → "05-12-1990". */
const withDashes = (text: string): string => {
  const digits = text.replace(/\D/g, '').slice(0, 8);
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)].filter(Boolean).join('-');
};

/**
 * Text field for a date of birth. Typing the date is quicker than scrolling through decades.
 *
 * `setValue` receives only complete dates, or an empty string if the customer changes a complete date.
 */
export function DobSelector({ value = '', setValue, ...rest }: DobSelectorProps) {
  const [typed, setTyped] = useState(value);
  const report = (text: string) => {
    const date = withDashes(text);
    const complete = parseDate(date) ? date : '';
    setTyped(date);
    if (complete !== value) setValue(complete, rest.type);
  };
  return (
    <InputField
      {...rest}
      value={value || typed}
      setValue={report}
      keyboardType="number-pad"
      exampleText="DD-MM-YYYY"
    />
  );
}
