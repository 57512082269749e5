import type { TextInputProps } from '../TextInput';

/** Callback of a form field. It receives the new value and the field's name. */
export type SetValue<Value = unknown> = (value: Value, type: string) => void;

export interface ChoiceItem {
  label: string;
  /** Index of the item in its list. */
  value?: number;
  /** Code that the form stores and sends. */
  enum?: string;
}

type UiType = 'input' | 'dropSelector' | 'radioSelector' | 'dob';

/** Properties of a form field, which are passed to the field as props. */
export interface FieldRecord {
  id: string | number;
  /** Name of the field. */
  type: string;
  label: string;
  /** Kind of the field. Nothing is rendered for an unknown kind. */
  uiType: UiType | (string & {});
  isError?: boolean;
  errMsg?: string | null;
  /** Text, or the selected item of a `dropSelector`. */
  value?: unknown;
  autoCapitalize?: TextInputProps['autoCapitalize'] | '';
  keyboardType?: TextInputProps['keyboardType'];
  maxLength?: number;
  showMaxLength?: boolean;
  disabled?: boolean;
  selectorData?: readonly ChoiceItem[];
}
