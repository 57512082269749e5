/*
 * Renders a fixed note that tells the customer their EMI is being converted; it takes no props and
 * holds no state, so the code that renders it decides when it appears.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** After the first payment. */
export const ConversionInfo = () => (
  <View style={styles.note}>
    <View style={styles.title}>
      <Icon name="schedule" size={20} color={THEME.text_warn} />
      <VynText fontStyle="bold">EMI Conversion</VynText>
    </View>
    <VynText size="xs" textAlign="left" style={styles.text}>
      We are converting your EMI. It will be completed before your next due date.
    </VynText>
  </View>
);

/**
 * The note takes 80% of the screen width, for example 320 on a screen of 400, and centres itself.
 */
const styles = StyleSheet.create({
  note: {
    width: SCREEN_WIDTH * 0.8,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_tint_yellow,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  text: { lineHeight: 20 },
});
