import { useState } from 'react';
import { parseDate } from '../../core/helpers/dates';
import type { SetValue } from './FieldRecord';
import { InputField } from './InputField';

interface DobSelectorProps {
  type: string;
  label: string;
  /** "DD-MM-YYYY" */
  value?: string;
  setValue: SetValue<string>;
  isError?: boolean;
  errMsg?: string | null;
  disabled?: boolean;
}

/** "5121990" typed or pasted in any form becomes "DD-MM-YYYY" on the way. */
const withDashes = (text: string): string => {
  const digits = text.replace(/\D/g, '').slice(0, 8);
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)].filter(Boolean).join('-');
};

/**
 * A date of birth, typed: quicker than leafing through decades. The form hears of a whole date, and of an
 * empty one while it is being changed.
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
