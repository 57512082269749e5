import { Keyboard, StyleSheet } from 'react-native';
import { hasContactPicker } from '../../core/helpers/hasContactPicker';
import { parseMobileNumber } from '../../core/helpers/mobileNumbers';
import { useDebouncedCallback } from '../../core/helpers/useDebouncedCallback';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { type ChosenContact, contactPicker } from '../../platform/contactPicker';
import { UnderlineButton } from '../buttons/UnderlineButton';
import type { TextInputProps } from '../TextInput';
import { DIMENSIONS } from '../theme/THEME';
import { VynText } from '../VynText';
import { autofillOf } from './autofill';
import type { SetValue } from './FieldRecord';
import { ErrorLine, FormCard } from './FormCard';
import { MobileInput } from './MobileInput';

interface MobileInputContainerProps
  extends Pick<TextInputProps, 'keyboardType' | 'autoCapitalize' | 'contextMenuHidden'> {
  id?: string | number;
  /** Name of the field, which is passed to `setValue`. */
  type?: string;
  value: string;
  setValue: SetValue<string>;
  label: string;
  labelAlign?: 'left' | 'center' | 'right';
  showLabel?: boolean;
  disabled?: boolean;
  isError?: boolean;
  errMsg?: string | null;
  noShadow?: boolean;
  noMargin?: boolean;
  canPickFromContacts?: boolean;
  /**
   * Called instead of `setValue` when the customer picks a contact. The number has the format of the phone's contacts.
   */
  onContactSelect?: (contact: ChosenContact) => void;
}

/** Shows a form field for an Indian mobile number. */
export function MobileInputContainer({
  id = 0,
  type = 'mobileNumber',
  value,
  setValue,
  label,
  labelAlign = 'left',
  showLabel = true,
  keyboardType = 'number-pad',
  disabled = false,
  isError = false,
  errMsg,
  noShadow,
  noMargin = false,
  canPickFromContacts = false,
  onContactSelect,
  autoCapitalize,
  contextMenuHidden = true,
}: MobileInputContainerProps) {
  // The keypad closes with a delay, because the customer may type an eleventh digit. Ignoring that digit would result
  // in another person's number.
  const closing = useDebouncedCallback(500, Keyboard.dismiss);
  const change = (text: string) => {
    setValue(text, type);
    // The number may continue if it starts with 91, because 91 is also the country code.
    if (parseMobileNumber(text) && !text.startsWith('91')) closing.wait();
    else closing.cancel();
  };

  async function pick(): Promise<void> {
    try {
      const contact = await contactPicker.pick();
      if (!contact) return;
      if (onContactSelect) onContactSelect(contact);
      else setValue(parseMobileNumber(contact.number) ?? contact.number, type);
    } catch (error) {
      // The customer can still type the number.
      sendErrorToFirebase(`Error in picking a contact, ${error}`);
    }
  }

  return (
    <FormCard
      key={`MobileInputContainer_${id}`}
      noShadow={noShadow}
      style={[styles.card, !noMargin && styles.margin]}
    >
      {showLabel && (
        <VynText fontStyle="medium" textAlign={labelAlign}>
          {label}
        </VynText>
      )}
      <MobileInput
        label={label}
        isWrong={isError}
        value={value}
        onChangeText={change}
        onBlur={closing.cancel}
        keyboardType={keyboardType}
        autoCapitalize={autoCapitalize}
        contextMenuHidden={contextMenuHidden}
        autoComplete={autofillOf(type)}
        editable={!disabled}
      />
      {isError && <ErrorLine text={errMsg ?? ''} />}
      {canPickFromContacts && hasContactPicker() && (
        <UnderlineButton
          text="Pick from contacts"
          fontStyle="semiBold"
          disabled={disabled}
          onPress={pick}
          btnStyle={styles.pick}
        />
      )}
    </FormCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: DIMENSIONS.SPACING.s },
  margin: { marginVertical: '2%' },
  pick: { alignSelf: 'flex-end', marginTop: DIMENSIONS.SPACING.xs },
});
