import { StyleSheet, View } from 'react-native';
import { convertToMoneyFormat } from '../../../ui/money/convertToMoneyFormat';
import { TextInput } from '../../../ui/TextInput';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { wholeRupees } from '../limits';

interface LimitInputBoxProps {
  label: string;
  inputText: string;
  setInputText: (digits: string) => void;
  creditLimit: number;
}

function errorOf(amount: number, creditLimit: number): string {
  if (creditLimit && amount > creditLimit)
    return `Limit cannot be more than ${convertToMoneyFormat({ amount: creditLimit })}`;
  return amount > 0 ? '' : 'Please enter a valid amount';
}

/** A limit in whole rupees, and what is wrong with it. */
export function LimitInputBox({ label, inputText, setInputText, creditLimit }: LimitInputBoxProps) {
  const error = errorOf(Number(inputText), creditLimit);
  return (
    <View style={styles.column}>
      <View style={[styles.box, inputText !== '' && styles.filled, error !== '' && styles.wrong]}>
        <VynText size="r" fontStyle="semiBold">
          ₹
        </VynText>
        <TextInput
          accessibilityLabel={label}
          aria-invalid={error !== ''}
          keyboardType="numeric"
          returnKeyType="done"
          value={inputText}
          onChangeText={(typed) => setInputText(wholeRupees(typed))}
          style={styles.input}
        />
      </View>
      <VynText size="xxs" color="error" textAlign="left" style={styles.error}>
        {error}
      </VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: DIMENSIONS.SPACING.xs },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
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
    fontSize: THEME.text_size_l,
  },
  error: { minHeight: 18 },
});
