import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeyboard } from '../core/helpers/useKeyboard';
import { DIMENSIONS } from './theme/THEME';
import { useInsets } from './useInsets';

/** Where a page's main action stands: below what scrolls, one button under the other. */
export function Foot({ children }: { children: ReactNode }) {
  const { bottom } = useInsets();
  // The keyboard covers the phone's own bar.
  const inset = useKeyboard() > 0 ? 0 : bottom;
  return <View style={[styles.foot, { paddingBottom: DIMENSIONS.SPACING.r + inset }]}>{children}</View>;
}

const styles = StyleSheet.create({
  foot: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingTop: DIMENSIONS.SPACING.sm,
  },
});
