import { os } from '../../platform/os';
import type { TextInputProps } from '../TextInput';

/** Value of `autoComplete` by field name, so that the phone can suggest the customer's data. */
const hints: Record<string, TextInputProps['autoComplete']> = {
  fName: 'given-name',
  lName: 'family-name',
  fullName: 'name',
  email: 'email',
  mobileNumber: 'tel-national',
  pinCode: 'postal-code',
  line1: 'address-line1',
  line2: 'address-line2',
  // Browsers need the name "bday". The cast is needed because React Native's types lack this name.
  dob: 'bday' as 'birthdate-full',
  otp: 'one-time-code',
  pan: 'off',
};

/** Values for Android, where React Native turns "address-line1" into the state and "address-line2" into the city. */
const androidHints: typeof hints = { ...hints, line1: 'street-address', line2: undefined };

export function autofillOf(type: string): TextInputProps['autoComplete'] {
  const known = os.name === 'android' ? androidHints : hints;
  return Object.hasOwn(known, type) ? known[type] : undefined;
}
