import { os } from '../../platform/os';
import type { TextInputProps } from '../TextInput';

/**
 * Values of the `autoComplete` prop by field name. With these values, the phone can suggest the customer's own data.
 */
const hints: Record<string, TextInputProps['autoComplete']> = {
  fName: 'given-name',
  lName: 'family-name',
  fullName: 'name',
  email: 'email',
  mobileNumber: 'tel-national',
  pinCode: 'postal-code',
  line1: 'address-line1',
  line2: 'address-line2',
  // Browsers need the value "bday". The cast is needed because React Native's types don't contain this value.
  dob: 'bday' as 'birthdate-full',
  otp: 'one-time-code',
  pan: 'off',
};

/** Values for Android. React Native treats "address-line1" as the state and "address-line2" as the city there. */
const androidHints: typeof hints = { ...hints, line1: 'street-address', line2: undefined };

export function autofillOf(type: string): TextInputProps['autoComplete'] {
  const known = os.name === 'android' ? androidHints : hints;
  return Object.hasOwn(known, type) ? known[type] : undefined;
}
