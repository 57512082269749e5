import { Keyboard, StyleSheet, View } from 'react-native';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { type ChosenContact, contactPicker } from '../../platform/contactPicker';
import { UnderlineButton } from '../buttons/UnderlineButton';
import { TextInput, type TextInputProps } from '../TextInput';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { autofillOf } from './autofill';
import type { SetValue } from './FieldRecord';
import { ErrorLine, FormCard, fieldGround } from './FormCard';

interface MobileInputContainerProps
  extends Pick<TextInputProps, 'keyboardType' | 'autoCapitalize' | 'maxLength'> {
  id?: string | number;
  /** The field's name, handed back with every change. */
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
  /** Gets a picked contact in place of `setValue`. Its number is written as the phone has it. */
  onContactSelect?: (contact: ChosenContact) => void;
}

/** From this release of Android on the system's contact list hands over no number. */
const NO_PICKER_FROM = 15;

/** A field for an Indian mobile number. */
export function MobileInputContainer({
  id = 0,
  type = 'mobileNumber',
  value,
  setValue,
  label,
  labelAlign = 'left',
  showLabel = true,
  keyboardType = 'number-pad',
  maxLength,
  disabled = false,
  isError = false,
  errMsg,
  noShadow,
  noMargin = false,
  canPickFromContacts = false,
  onContactSelect,
  autoCapitalize,
}: MobileInputContainerProps) {
  const change = (text: string) => {
    setValue(text, type);
    if (text.length === maxLength) Keyboard.dismiss();
  };

  async function pick(): Promise<void> {
    try {
      const contact = await contactPicker.pick();
      if (!contact) return;
      if (onContactSelect) onContactSelect(contact);
      else setValue(contact.number, type);
    } catch (error) {
      // The number can still be typed.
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
      <View style={styles.row}>
        <View style={styles.prefix}>
          <VynText fontStyle="medium">+91</VynText>
        </View>
        <TextInput
          accessibilityLabel={label}
          aria-invalid={isError}
          value={value}
          onChangeText={change}
          keyboardType={keyboardType}
          autoCapitalize={autoCapitalize}
          autoComplete={autofillOf(type)}
          autoCorrect={false}
          contextMenuHidden
          maxLength={maxLength}
          editable={!disabled}
          style={styles.field}
        />
      </View>
      {isError && <ErrorLine text={errMsg ?? ''} />}
      {canPickFromContacts && Number(GLOBAL_DATA.apiLevel) < NO_PICKER_FROM && (
        <UnderlineButton
          text="Pick from contacts"
          fontStyle="semiBold"
          color="primary"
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
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  prefix: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: THEME.bg_grey,
  },
  field: {
    ...fieldGround,
    flex: 1,
    minWidth: 0,
    height: 50,
    paddingHorizontal: '3%',
    borderRadius: 10,
    color: THEME.text_black,
    fontFamily: THEME.text_font_family_medium,
    fontSize: THEME.text_size_s,
  },
  pick: { alignSelf: 'flex-end', marginTop: DIMENSIONS.SPACING.xs },
});
