import type { TextInputProps } from '../TextInput';

/** What the system may offer to fill in, by field name. */
const hints: Record<string, TextInputProps['autoComplete']> = {
  fName: 'given-name',
  lName: 'family-name',
  fullName: 'name',
  email: 'email',
  mobileNumber: 'tel-national',
  pinCode: 'postal-code',
  line1: 'address-line1',
  line2: 'address-line2',
  // The types lack the one name that browsers know, too.
  dob: 'bday' as 'birthdate-full',
  otp: 'one-time-code',
};

export const autofillOf = (type: string): TextInputProps['autoComplete'] =>
  Object.hasOwn(hints, type) ? hints[type] : undefined;
