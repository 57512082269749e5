import type { TextInputProps } from '../TextInput';

/** Callback of a form field. It receives the new value and the field's name. */
export type SetValue<Value = unknown> = (value: Value, type: string) => void;

export interface ChoiceItem {
  label: string;
  /** Index of the item in the list of options. */
  value?: number;
  /** Code of the item, which the form sends to the backend. */
  enum?: string;
}

type UiType = 'input' | 'dropSelector' | 'radioSelector' | 'dob';

/** Description of a form field. Its properties are passed to the field as props. */
export interface FieldRecord {
  id: string | number;
  /** Name of the field, such as "pinCode". */
  type: string;
  label: string;
  /** Component that renders the field. Fields of an unknown type aren't rendered. */
  uiType: UiType | (string & {});
  isError?: boolean;
  errMsg?: string | null;
  /** Text in the field, or the selected item of a `dropSelector`. */
  value?: unknown;
  autoCapitalize?: TextInputProps['autoCapitalize'] | '';
  keyboardType?: TextInputProps['keyboardType'];
  maxLength?: number;
  showMaxLength?: boolean;
  disabled?: boolean;
  selectorData?: readonly ChoiceItem[];
}
