import { InputContainer } from '../../../ui/forms/InputContainer';
import type { InputContainerProps } from '../../../ui/forms/InputField';
import { THEME } from '../../../ui/theme/THEME';

/** Maximum length of an address line on a printed letter. */
const LINE_LENGTH = 40;

/** Text field for names and address lines in the card application. */
export const BasicInputContainer = (field: InputContainerProps) => (
  <InputContainer labelColor={THEME.waitlist_blue} maxLength={LINE_LENGTH} {...field} />
);
