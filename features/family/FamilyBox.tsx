/*
 * Wraps its children in a centred panel of the standard container width, with equal spacing
 * between and around them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, PANEL_STYLE } from '../../ui/theme/THEME';

export const FamilyBox = ({ children }: { children: ReactNode }) => (
  <View style={styles.box}>{children}</View>
);

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
});
