import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS } from './theme/THEME';
import { useInsets } from './useInsets';

/** Where a page's main action stands: below what scrolls, one button under the other. */
export const Footer = ({ children }: { children: ReactNode }) => (
  <View style={[styles.footer, { paddingBottom: DIMENSIONS.SPACING.r + useInsets().bottom }]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  footer: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    // At the edge, also under a page that is shorter than the screen.
    marginTop: 'auto',
    paddingTop: DIMENSIONS.SPACING.sm,
  },
});
