/*
 * Shows an address as a coloured card with an optional bold label above an optional description.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { AddressCardRecord } from './formateAddress';

export function PkycAddressCard({ lable, description }: Partial<AddressCardRecord>) {
  // Spreading an undefined address passes no props and ends here too, so no empty coloured box
  // appears. Empty strings count as missing.
  if (!lable && !description) return null;
  return (
    <View style={styles.card}>
      {lable ? (
        <VynText size="s" fontStyle="bold" textAlign="left">
          {lable}
        </VynText>
      ) : null}
      {description ? (
        <VynText size="s" fontStyle="medium" textAlign="left" style={styles.description}>
          {description}
        </VynText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: 10,
    backgroundColor: THEME.pl_border_blue,
  },
  description: { lineHeight: 22 },
});
