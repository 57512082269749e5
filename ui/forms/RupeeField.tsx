/*
 * Renders a text field for an amount, with a fixed ₹ sign in front of the input. It keeps no
 * state: the value and the handlers come from the caller, and the border colour shows whether the
 * field is empty, filled or wrong.
 */
import { StyleSheet, View } from 'react-native';
import { TextInput, type TextInputProps } from '../TextInput';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';

interface RupeeFieldProps extends TextInputProps {
  label: string;
  isWrong: boolean;
}

/**
 * `wrong` comes after `filled`, so a filled field with an error gets the error border. `style`
 * follows the spread, so a `style` from the caller has no effect, whereas `keyboardType` and
 * `returnKeyType` can be overridden.
 */
export const RupeeField = ({ label, isWrong, ...input }: RupeeFieldProps) => (
  <View style={[styles.field, Boolean(input.value) && styles.filled, isWrong && styles.wrong]}>
    <VynText size="l" fontStyle="semiBold" color={THEME.text_gray}>
      ₹
    </VynText>
    <TextInput
      accessibilityLabel={label}
      aria-invalid={isWrong}
      keyboardType="numeric"
      returnKeyType="done"
      {...input}
      style={styles.input}
    />
  </View>
);

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    height: 56,
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.bg_white,
  },
  filled: { borderColor: THEME.waitlist_blue },
  wrong: { borderColor: THEME.text_error },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    color: THEME.text_black,
    fontFamily: THEME.text_font_family_bold,
    fontSize: THEME.text_size_xl,
  },
});
