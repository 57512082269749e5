import { StyleSheet, View } from 'react-native';
import { monthlyRate } from '../../../shared/emi/costs/rates';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface InterestChargesRateProps {
  interestRate: number;
  /** Period of the interest rate: "MPR" for a monthly rate. Otherwise, the rate is yearly. */
  interestPercentageRate?: string;
  /** True for a previous rate, which is crossed out. */
  isCrossed?: boolean;
}

/** Shows an interest rate, such as "@1.50% p.m.". */
export function InterestChargesRate({
  interestRate,
  interestPercentageRate,
  isCrossed = false,
}: InterestChargesRateProps) {
  const rate = interestRate === 0 ? '0' : monthlyRate(interestRate, interestPercentageRate);
  return (
    <View style={[styles.pill, isCrossed && styles.former]}>
      <VynText size="xxs" color={isCrossed ? THEME.text_gray : THEME.text_black}>
        {`@${rate}% p.m.`}
      </VynText>
      {isCrossed && <View style={styles.cross} />}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_emi,
  },
  former: { backgroundColor: THEME.bg_grey },
  cross: {
    position: 'absolute',
    left: 4,
    right: 4,
    height: 1,
    backgroundColor: THEME.text_gray,
    transform: [{ rotate: '-8deg' }],
  },
});
