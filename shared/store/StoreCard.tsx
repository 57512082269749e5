/*
 * Wraps its children in a centred panel with an even gap between them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, PANEL_STYLE } from '../../ui/theme/THEME';

export const StoreCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

/**
 * `PANEL_STYLE` is spread last, so its properties win over equal ones above it.
 */
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
});
