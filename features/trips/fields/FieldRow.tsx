/*
 * Places its children side by side in a centred row of container width; children with `flex: 1`,
 * such as `TripField`, share that width equally.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS } from '../../../ui/theme/THEME';

export const FieldRow = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: DIMENSIONS.SPACING.sm,
  },
});
