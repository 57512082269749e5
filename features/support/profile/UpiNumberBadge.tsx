import { StyleSheet, View } from 'react-native';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Badge beside the customer's mobile number. It is shown if others can send money to this number by UPI. */
export function UpiNumberBadge() {
  const isUpiNumber = useUpiManagement((state) => state.isMobileUpiNumber);
  if (!isUpiNumber) return <View style={{ flex: 1 }} />;
  return (
    <View style={styles.badge}>
      <VynText size="xxxs" fontStyle="bold" color="white">
        UPI Number
      </VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 8, paddingVertical: 3, borderRadius: 10, backgroundColor: THEME.waitlist_blue },
});
