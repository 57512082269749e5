import { Keyboard, StyleSheet } from 'react-native';
import { parseMobileNumber } from '../../../core/helpers/mobileNumbers';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { FormCard, fieldGround } from '../../../ui/forms/FormCard';
import { TextInput } from '../../../ui/TextInput';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { BillerInput } from './billers';
import { isValidInput } from './inputRules';

interface BBPSInputProps {
  input: BillerInput;
  /** Text of the field. Undefined until the customer types something. */
  value: string | undefined;
  onChange: (text: string) => void;
}

/** Text field for a detail that the biller needs, such as an account number. */
export function BBPSInput({ input, value, onChange }: BBPSInputProps) {
  const { paramName, dataType, maxLength, placeholder, validationFailureErrorMessage } = input;
  const isWrong = value !== undefined && !isValidInput(input, value);
  return (
    <FormCard style={styles.card}>
      <VynText fontStyle="medium" textAlign="left">
        {paramName}
      </VynText>
      <TextInput
        accessibilityLabel={paramName}
        aria-invalid={isWrong}
        value={value ?? ''}
        // Removes the country code from a pasted phone number. Cutting the text to ten characters instead would result
        // in another person's number.
        onChangeText={(text) => onChange((maxLength === 10 && parseMobileNumber(text)) || text)}
        placeholder={placeholder}
        keyboardType={dataType === 'ALPHANUMERIC' ? 'default' : 'numeric'}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        onSubmitEditing={Keyboard.dismiss}
        style={styles.field}
        focusedStyle={isWrong && styles.wrong}
      />
      {isWrong && (
        <InfoNoteContainer
          text={validationFailureErrorMessage ?? 'Please enter valid details'}
          style={{ containerWidth: '100%' }}
        />
      )}
    </FormCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: DIMENSIONS.SPACING.s },
  field: {
    ...fieldGround,
    height: 50,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    color: THEME.text_black,
    fontFamily: THEME.text_font_family_medium,
    fontSize: THEME.text_size_s,
  },
  wrong: { borderColor: THEME.text_error },
});
