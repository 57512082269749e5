import type { TextInputProps } from '../TextInput';

/** How fields report: the whole new value and the field's name. */
export type SetValue<Value = unknown> = (value: Value, type: string) => void;

export interface ChoiceItem {
  label: string;
  /** The item's position in its list. */
  value?: number;
  /** The code that the form stores and sends. */
  enum?: string;
}

type UiType = 'input' | 'dropSelector' | 'radioSelector' | 'dob';

/** What a form says about one of its fields; handed to the field as props. */
export interface FieldRecord {
  id: string | number;
  /** The field's name. */
  type: string;
  label: string;
  /** A record of any other type draws nothing. */
  uiType: UiType | (string & {});
  isError?: boolean;
  errMsg?: string | null;
  /** Text, or the chosen item of a `dropSelector`. */
  value?: unknown;
  autoCapitalize?: TextInputProps['autoCapitalize'] | '';
  keyboardType?: TextInputProps['keyboardType'];
  maxLength?: number;
  showMaxLength?: boolean;
  disabled?: boolean;
  selectorData?: readonly ChoiceItem[];
}
