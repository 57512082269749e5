/*
 * Draws a section heading with a coloured bar at its left, and gives it the header role for screen
 * readers. Without `text` it shows "-", but an empty string stays empty, because the default only
 * replaces undefined.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

export const Subheader = ({ text = '-' }: { text?: string }) => (
  <View style={styles.row}>
    <View style={styles.bar} />
    <VynText size="s" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.text}>
      {text}
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: DIMENSIONS.SPACING.s },
  bar: {
    width: 4,
    height: '85%',
    borderTopRightRadius: 15,
    borderBottomRightRadius: 15,
    backgroundColor: THEME.waitlist_blue,
  },
  text: { flexShrink: 1 },
});
