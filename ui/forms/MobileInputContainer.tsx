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
   * Called instead of `setValue` when the customer picks a contact. The number may contain spaces and a country code.
   */
  onContactSelect?: (contact: ChosenContact) => void;
}

/** Shows a text field for an Indian mobile number on a white panel. The customer can also pick a contact. */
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
  // Waits before the keypad closes, because the customer may type an eleventh digit. If the keypad closed too early,
  // that digit would be lost, and the remaining ten digits could be another person's number.
  const closing = useDebouncedCallback(500, Keyboard.dismiss);
  const change = (text: string) => {
    setValue(text, type);
    // Keeps the keypad open if the number starts with 91, because 91 can be the country code and more digits may
    // follow.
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
      // Shows no error, because the customer can still type the number.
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
