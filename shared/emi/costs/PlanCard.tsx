/*
 * Puts the cost summary and the tenure selection on one card. Both read the same `instalments`
 * object, and the card keeps no state. A new choice goes out through `changeTenure`, and the new
 * costs come back through the props.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import type { useInstalments } from '../conversion/useInstalments';
import { EmiValueAndTenureSelection } from '../EmiValueAndTenureSelection';
import { InstalmentSummary } from './InstalmentSummary';

interface PlanCardProps {
  amount: number;
  instalments: ReturnType<typeof useInstalments>;
}

/**
 * Shows the costs of the selected tenure and lets the customer select another tenure. Renders nothing until the
 * instalments are calculated.
 */
export function PlanCard({ amount, instalments }: PlanCardProps) {
  const { emi, detail, selectedInstalmentIndex, changeTenure } = instalments;
  // Both values are needed: `detail` supplies the costs, and `emi` the list of tenures and their
  // unit.
  if (!emi || !detail) return null;
  const { tenureUnit } = emi;
  return (
    <View style={styles.card}>
      <InstalmentSummary amount={amount} detail={detail} tenureUnit={tenureUnit} />
      <View style={styles.line} />
      <EmiValueAndTenureSelection
        tenureArray={emi.tenureList}
        tenureUnit={tenureUnit}
        selectedInstalmentIndex={selectedInstalmentIndex}
        changeTenure={changeTenure}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.r, ...PANEL_STYLE },
  line: { height: 1, backgroundColor: THEME.divider_grey },
});
