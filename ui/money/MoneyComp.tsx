import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { THEME } from '../theme/THEME';
import { type FontStyle, trackingOf, VynText, type VynTextProps } from '../VynText';
import { type Amount, moneyParts, readAmount } from './moneyParts';
import { type CountTiming, useCountUp } from './useCountUp';

/**
 * Font sizes by name. The first number is the size of the rupees. The size of the paise is 0.7 times the second number.
 */
const sizes = {
  smallest: [THEME.font_size_smallest, THEME.font_size_smallest],
  xxxs: [THEME.text_size_s * 0.7, THEME.text_size_xxxs],
  xxs: [THEME.text_size_xxs, THEME.text_size_xxxs],
  xs: [THEME.text_size_xs, THEME.text_size_xxs],
  s: [THEME.text_size_s, THEME.text_size_xs],
  m: [THEME.text_size_m, THEME.text_size_s],
  r: [THEME.text_size_regular, THEME.text_size_m],
  l: [THEME.text_size_l, THEME.text_size_regular],
  xl: [THEME.text_size_xl, THEME.text_size_l],
  xxl: [THEME.text_size_xxl, THEME.text_size_xl],
  xxxl: [THEME.text_size_xxxl, THEME.text_size_xxl],
  t36: [THEME.text_size_36, THEME.text_size_36],
} as const;
export type MoneySize = keyof typeof sizes;

export interface MoneyCompProps {
  amount: Amount;
  size?: MoneySize | number;
  fontStyle?: FontStyle;
  textColor?: string;
  /** True to hide the paise. */
  hideSuperScript?: boolean;
  hideCurrencySymbol?: boolean;
  /** True to render a plain text with the rupees only. `animated`, `label` and `strikeThrough` then have no effect. */
  textOnly?: boolean;
  /** True to count up to the amount in an animation. */
  animated?: boolean;
  animationCountBy?: number;
  animationTiming?: CountTiming;
  adjustsFontSizeToFit?: boolean;
  numberOfLines?: number;
  /** Accessibility label. Needed if the number isn't an amount of money. */
  label?: string;
  strikeThrough?: boolean;
}

function fontSizes(size: MoneySize | number): [rupees: number | undefined, paise: number | undefined] {
  if (typeof size === 'number') return [size, size * 0.6];
  if (!Object.hasOwn(sizes, size)) return [undefined, undefined];
  const [rupees, nextSmaller] = sizes[size];
  return [rupees, nextSmaller * 0.7];
}

/** Shows an amount in rupees, with the paise in a smaller font. A value that isn't a number is shown unchanged. */
export const MoneyComp = memo(function MoneyComp({
  amount,
  size = 'm',
  fontStyle = 'bold',
  textColor = THEME.text_black,
  hideSuperScript = false,
  hideCurrencySymbol = false,
  textOnly = false,
  animated = false,
  animationCountBy = 1000,
  animationTiming = 'easeOut',
  adjustsFontSizeToFit = false,
  numberOfLines,
  label,
  strikeThrough = false,
}: MoneyCompProps) {
  const value = readAmount(amount);
  const isNumber = Number.isFinite(value);
  const { minus, whole, paise } = moneyParts(value);
  const rupees = isNumber ? `${hideCurrencySymbol ? '' : '₹'} ${minus}${whole}` : writtenAsGiven(amount);

  const [fontSize, paiseSize] = fontSizes(size);
  const rupeesStyle = { fontSize, letterSpacing: trackingOf(fontSize ?? 0) };
  const text: VynTextProps = { fontStyle, color: textColor, adjustsFontSizeToFit, numberOfLines };

  if (textOnly) {
    return (
      <VynText {...text} style={rupeesStyle}>
        {rupees}
      </VynText>
    );
  }

  const paiseText = isNumber && !hideSuperScript ? `.${paise}` : '';
  return (
    <View style={styles.row} accessible accessibilityLabel={label ?? rupees + paiseText}>
      {animated && isNumber ? (
        <CountingRupees
          {...text}
          value={value}
          countBy={animationCountBy}
          timing={animationTiming}
          style={[styles.rupees, rupeesStyle]}
        />
      ) : (
        <VynText {...text} style={[styles.rupees, rupeesStyle, strikeThrough && styles.struck]}>
          {rupees}
        </VynText>
      )}
      {paiseText ? (
        <VynText {...text} style={{ fontSize: paiseSize, fontWeight: 'normal' }}>
          {paiseText}
        </VynText>
      ) : null}
    </View>
  );
});

const writtenAsGiven = (amount: Amount) => (typeof amount === 'string' ? amount : '–');

interface CountingRupeesProps extends VynTextProps {
  value: number;
  countBy: number;
  timing: CountTiming;
}

function CountingRupees({ value, countBy, timing, ...text }: CountingRupeesProps) {
  const { minus, whole } = moneyParts(useCountUp(value, countBy, timing));
  return <VynText {...text}>{`₹ ${minus}${whole}`}</VynText>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  rupees: { flexShrink: 1 },
  struck: { textDecorationLine: 'line-through' },
});
