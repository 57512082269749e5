/*
 * Offers the genders in a `ChoiceCard` and converts between its index and the stored word:
 * "female" checks index 1, and pressing index 2 stores "other". An empty gender gives -1, so
 * nothing is checked.
 */
import type { SetValue } from '../../../ui/forms/FieldRecord';
import { ChoiceCard } from './ChoiceCard';

interface GenderSelectorProps {
  /** "male", "female" or "other". Empty if no gender is chosen. */
  gender?: string;
  setValue: SetValue<string>;
  isError?: boolean;
  errMsg?: string | null;
}

const genders = ['Male', 'Female', 'Other'];

export const GenderSelector = ({ gender, setValue, ...verdict }: GenderSelectorProps) => (
  <ChoiceCard
    {...verdict}
    label="Gender"
    options={genders}
    chosen={genders.findIndex((title) => title.toLowerCase() === gender)}
    onChoose={(index) => setValue(genders[index].toLowerCase(), 'gender')}
  />
);
