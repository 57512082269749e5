import { StyleSheet, View } from 'react-native';
import { convertToMoneyFormat } from '../../../ui/money/convertToMoneyFormat';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { wholeRupees } from '../limits';
import { RupeeField } from '../RupeeField';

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
      <RupeeField
        label={label}
        isWrong={error !== ''}
        value={inputText}
        onChangeText={(typed) => setInputText(wholeRupees(typed))}
      />
      <VynText size="xxs" color="error" textAlign="left" style={styles.error}>
        {error}
      </VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: DIMENSIONS.SPACING.xs },
  error: { minHeight: 18 },
});
