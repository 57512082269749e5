import { ScrollView, StyleSheet } from 'react-native';
import { UPILiteButton } from '../lite/UPILiteButton';
import { useUpiManagement } from '../useUpiManagement';
import { UPINumber } from './UPINumber';
import { UPISafety } from './UPISafety';
import { UpiId } from './UpiId';
import { UpiLogo } from './UpiLogo';

/** The same in one row, for the home of customers who use UPI only. */
export function UPIMiniDashboard() {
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

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 10, paddingHorizontal: '7.5%' },
});
