import { os } from '../../platform/os';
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
  pan: 'off',
};

/** React Native turns "address-line1" into the state and "address-line2" into the city on Android. */
const androidHints: typeof hints = { ...hints, line1: 'street-address', line2: undefined };

export function autofillOf(type: string): TextInputProps['autoComplete'] {
  const known = os.name === 'android' ? androidHints : hints;
  return Object.hasOwn(known, type) ? known[type] : undefined;
}
