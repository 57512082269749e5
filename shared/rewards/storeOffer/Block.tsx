/*
 * Stacks its children with even spacing and ends with a dashed line, which separates the block
 * from whatever follows it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../ui/DashedLine';
import { DIMENSIONS } from '../../../ui/theme/THEME';

export const Block = ({ children }: { children: ReactNode }) => (
  <View style={styles.block}>
    {children}
    <DashedLine />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: DIMENSIONS.SPACING.r, paddingTop: DIMENSIONS.SPACING.r },
});
