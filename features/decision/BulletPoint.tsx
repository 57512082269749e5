/*
 * Draws one line of white text with a round dot before it; the text may shrink, so long lines wrap
 * within the row.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

export const BulletPoint = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <View style={styles.dot} />
    <VynText size="xs" color="white" textAlign="left" style={styles.text}>
      {text}
    </VynText>
  </View>
);

/**
 * Half of this size is the corner radius, 5 for 10, which makes the square a circle.
 */
const DOT = 10;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    marginVertical: DIMENSIONS.SPACING.xs,
  },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: THEME.waitlist_blue },
  text: { flexShrink: 1 },
});
