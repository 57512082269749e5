import { InputContainer } from '../../../ui/forms/InputContainer';
import type { InputContainerProps } from '../../../ui/forms/InputField';
import { THEME } from '../../../ui/theme/THEME';

/** What fits into one line of a letter's address. */
const LINE_LENGTH = 40;

/** The text field of the forms that check what the bank has of an applicant. */
export const BasicInputContainer = (field: InputContainerProps) => (
  <InputContainer labelColor={THEME.waitlist_blue} maxLength={LINE_LENGTH} {...field} />
);
