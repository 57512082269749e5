/*
 * Shows the Quorvel logo, followed by the logo of the purchase's card network if the approval
 * store has one.
 */
import { StyleSheet, View } from 'react-native';
import { useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { QuorvelLogo } from '../../../../ui/branding/QuorvelLogo';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';

export function Logos() {
  // Null in an empty transaction; the divider depends on it too, so no stray line is left beside a
  // single logo.
  const networkLogo = useSwipeToPay((state) => state.transactionData.networkLogo);
  return (
    <View style={styles.row}>
      <QuorvelLogo />
      {networkLogo && <View style={styles.divider} />}
      {networkLogo}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  divider: { width: 1, height: 20, backgroundColor: THEME.divider_grey },
});
