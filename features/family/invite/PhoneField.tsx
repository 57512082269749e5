/*
 * Shows a phone number input with its error below it; the parent keeps the typed text, and the
 * error is worked out from it on each render.
 */
import { View } from 'react-native';
import { ErrorLine } from '../../../ui/forms/FormCard';
import { MobileInput } from '../../../ui/forms/MobileInput';
import { phoneError } from './phoneNumbers';

interface PhoneFieldProps {
  /** Typed number. Null until the customer begins to type. */
  value: string | null;
  onChange: (typed: string) => void;
}

export function PhoneField({ value, onChange }: PhoneFieldProps) {
  // An untouched field (null) gives no error, whereas a field emptied again ('') does, although
  // the input shows both as empty.
  const error = phoneError(value);
  return (
    <View>
      <MobileInput
        label="Phone Number"
        placeholder="Phone Number"
        isWrong={error !== null}
        value={value ?? ''}
        onChangeText={onChange}
      />
      {error && <ErrorLine text={error} />}
    </View>
  );
}
