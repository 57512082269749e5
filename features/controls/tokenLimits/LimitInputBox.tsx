/*
 * Shows a labelled rupee field with its validation message below. It keeps no state: the parent
 * owns the text, and the error is worked out from it on each render.
 */
import { StyleSheet, View } from 'react-native';
import { RupeeField } from '../../../ui/forms/RupeeField';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { limitErrorOf } from './useTokenLimits';

interface LimitInputBoxProps {
  label: string;
  inputText: string;
  setInputText: (typed: string) => void;
}

export function LimitInputBox({ label, inputText, setInputText }: LimitInputBoxProps) {
  const error = limitErrorOf(inputText);
  return (
    <View style={styles.column}>
      <RupeeField label={label} isWrong={error !== ''} value={inputText} onChangeText={setInputText} />
      <VynText size="xxs" color="error" textAlign="left" style={styles.error}>
        {error}
      </VynText>
    </View>
  );
}

/**
 * The minimum height reserves the message's line, so the content below doesn't jump when a
 * one-line error appears.
 */
const styles = StyleSheet.create({
  column: { gap: DIMENSIONS.SPACING.xs },
  error: { minHeight: 18 },
});
