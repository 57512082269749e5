/*
 * Draws a small tile with a caption above a value. The type of `amt` picks the display: numbers
 * are drawn as money, strings as plain bold text.
 */
import { StyleSheet, View } from 'react-native';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface AmountTextProps {
  text: string;
  /** Amount of money as a number, or a text that is shown unchanged. */
  amt: number | string;
  /**
   * Colours the value but not the caption.
   */
  textColor?: string;
}

/**
 * Money is kept on one line and shrinks to fit, while a string may wrap.
 */
export const AmountText = ({ text, amt, textColor }: AmountTextProps) => (
  <View style={styles.tile}>
    <VynText size="xxs" fontStyle="semiBold">
      {text}
    </VynText>
    {typeof amt === 'string' ? (
      <VynText size="m" fontStyle="bold" color={textColor}>
        {amt}
      </VynText>
    ) : (
      <MoneyComp amount={amt} size="m" textColor={textColor} adjustsFontSizeToFit numberOfLines={1} />
    )}
  </View>
);

/**
 * `flex: 1` gives tiles in the same row equal widths.
 */
const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.xs,
    minHeight: 60,
    padding: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_primary_background,
  },
});
