/*
 * Draws a heading in a rounded frame between two dashed lines, and marks it as a header for screen
 * readers.
 */
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../../ui/DashedLine';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

export const DeliverySectionTitle = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <DashedLine style={styles.line} />
    <View style={styles.pill}>
      <VynText size="xxs" fontStyle="semiBold" accessibilityRole="header">
        {text}
      </VynText>
    </View>
    <DashedLine style={styles.line} />
  </View>
);

/**
 * Both lines have `flex: 1`, so they share the width that the text leaves and keep it centred. A
 * longer text shortens both equally.
 */
const styles = StyleSheet.create({
  row: {
    width: SCREEN_WIDTH * 0.9,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
  line: { flex: 1 },
  pill: {
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: THEME.waitlist_blue,
  },
});
