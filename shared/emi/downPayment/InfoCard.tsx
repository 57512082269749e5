/*
 * Draws a small box with a heading above one bold value, which is either money or a tenure.
 * `isTenure` picks the formatter for `amount`: 6 with the unit "M" becomes "6 months".
 */
import { StyleSheet, View } from 'react-native';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { tenureInWords } from '../tenures';

interface InfoCardProps {
  heading: string;
  /** Amount in rupees, or the tenure if `isTenure` is true. */
  amount: number;
  isTenure?: boolean;
  /**
   * Read only if `isTenure` is true. For '' or an unknown unit, `tenureInWords` returns the bare
   * number.
   */
  tenureUnit?: string;
}

export const InfoCard = ({ heading, amount, isTenure = false, tenureUnit = '' }: InfoCardProps) => (
  <View style={styles.box}>
    <VynText size="xxs" color={THEME.text_body_main}>
      {heading}
    </VynText>
    <VynText fontStyle="semiBold" numberOfLines={1} adjustsFontSizeToFit>
      {isTenure ? tenureInWords(amount, tenureUnit) : getMoney(amount)}
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flex: 1,
    height: 55,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_light_blue,
  },
});
