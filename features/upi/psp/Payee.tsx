/*
 * Shows the payee's initial in a circle above the name and the UPI ID. Without a name, the ID
 * takes its place, so `rent@arbor` gives the initial R. Spreading the string takes a whole code
 * point, so an emoji isn't cut in half.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Who gets the money. */
export const Payee = ({ name, vpa }: { name: string; vpa: string }) => (
  <View style={styles.column}>
    <View style={styles.circle}>
      <VynText size="xl" fontStyle="bold" color="white">
        {([...(name || vpa)][0] ?? '').toUpperCase()}
      </VynText>
    </View>
    <VynText size="r" fontStyle="bold">
      {name || vpa}
    </VynText>
    <VynText color="inactive">{vpa}</VynText>
  </View>
);

/**
 * The radius is half of the side, 36 of 72, which makes the box a circle. Change them together.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  circle: {
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_black,
  },
});
