/*
 * Shows a bold title, announced as a header by screen readers, above a panel that holds the given
 * content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, PANEL_STYLE } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

export const TabSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
      {title}
    </VynText>
    <View style={styles.card}>{children}</View>
  </View>
);

/**
 * `PANEL_STYLE` is spread last, so its values win over the gap and padding here.
 */
const styles = StyleSheet.create({
  section: { gap: DIMENSIONS.SPACING.sm },
  card: {
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
});
