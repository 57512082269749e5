import { StyleSheet, View } from 'react-native';
import { parseMobileNumber } from '../../core/helpers/mobileNumbers';
import { TextInput, type TextInputProps } from '../TextInput';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { fieldGround } from './FormCard';

interface MobileInputProps extends Omit<TextInputProps, 'style' | 'maxLength' | 'onChangeText'> {
  /** Accessibility label. */
  label: string;
  isWrong: boolean;
  /**
   * Called with the ten digits of a complete mobile number. If the number is incomplete, called with the typed text.
   */
  onChangeText: (text: string) => void;
}

/** Shows a text field for an Indian mobile number. For a field on a white panel, use `MobileInputContainer`. */
export const MobileInput = ({ label, isWrong, onChangeText, ...input }: MobileInputProps) => (
  <View style={styles.row}>
    <View style={styles.prefix}>
      <VynText fontStyle="medium">+91</VynText>
    </View>
    <TextInput
      keyboardType="number-pad"
      contextMenuHidden
      {...input}
      onChangeText={(text) => onChangeText(parseMobileNumber(text) ?? text)}
      accessibilityLabel={label}
      aria-invalid={isWrong}
      autoCorrect={false}
      style={styles.field}
    />
  </View>
);

const styles = StyleSheet.create({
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
});
