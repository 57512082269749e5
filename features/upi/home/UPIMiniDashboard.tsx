/*
 * Lays out the UPI shortcuts in a row that scrolls sideways, unless the UPI store says that the
 * dashboard is hidden. The row passes no account data to its tiles.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { UPINumber } from '../../../shared/upi/home/UPINumber';
import { UpiId } from '../../../shared/upi/home/UpiId';
import { UpiLogo } from '../../../shared/upi/home/UpiLogo';
import { UPILiteButton } from '../../../shared/upi/lite/UPILiteButton';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { UPISafety } from './UPISafety';

/** Shows the UPI tiles in one row, on the home page of customers who only use UPI. */
export function UPIMiniDashboard() {
  // Selecting a boolean means that a change between two visible states gives the same value here.
  const isHidden = useUpiManagement((state) => state.upiDashboardUiState === 'HIDDEN');
  if (isHidden) return null;
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      <UpiLogo height={16} />
      <UPILiteButton />
      <UPINumber />
      <UpiId />
      <UPISafety />
    </ScrollView>
  );
}

/**
 * The padding follows the width of the scroll view: at 400, it's 30 on either side.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 10, paddingHorizontal: '7.5%' },
});
