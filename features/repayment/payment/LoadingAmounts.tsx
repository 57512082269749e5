/*
 * Shows three placeholders while the bill loads, grouped under one busy status with a label for
 * screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';

export const LoadingAmounts = () => (
  <View role="status" aria-busy accessibilityLabel="Loading your bill" style={styles.amounts}>
    {[0, 1, 2].map((line) => (
      <Skeleton key={line} style={styles.loading} />
    ))}
  </View>
);

/**
 * The height and corner radius match those of `AmountOption`, so the page moves little when real
 * options replace the placeholders.
 */
const styles = StyleSheet.create({
  amounts: { gap: DIMENSIONS.SPACING.sm },
  loading: { height: 75, borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
});
