/*
 * Draws a heading in a rounded frame, with a dot on both sides of the text and a short dashed line
 * on both sides of the frame. Screen readers announce the text as a header.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const Dash = () => <View style={styles.dash} />;
const Dot = () => <View style={styles.dot} />;

export const TitleComponent = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <Dash />
    <View style={styles.pill}>
      <Dot />
      <VynText fontStyle="bold" color={THEME.bg_blue_fd} accessibilityRole="header" style={styles.text}>
        {text}
      </VynText>
      <Dot />
    </View>
    <Dash />
  </View>
);

/**
 * The frame and the text may both shrink, so that a long title wraps instead of pushing the dashes
 * off the row. The negative margin of the dash cancels the extra half of its height, so its
 * visible line stays centred.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // The view is twice as high as its border. Otherwise, iPhones would draw a solid line instead of a dashed line.
  dash: {
    width: 16,
    height: 3,
    marginBottom: -1.5,
    borderTopWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: THEME.bg_blue_fd,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    flexShrink: 1,
    paddingVertical: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderWidth: 1.5,
    borderRadius: 20,
    borderColor: THEME.bg_blue_fd,
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: THEME.bg_blue_fd },
  text: { flexShrink: 1 },
});
