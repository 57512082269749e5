/*
 * Turns a payment status into a label with matching colors and renders it as a rounded tag whose
 * text and border share one color.
 */
import { StyleSheet, View } from 'react-native';
import type { PaymentResult } from '../../../shared/upi/bridge/payments';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Needs an entry for each status a payment can have. The component looks the status up without a
 * fallback, and destructuring a missing entry would throw.
 */
const tags = {
  SUCCESS: { text: 'Successful', color: THEME.state_success, backgroundColor: THEME.pl_bg_status_success },
  FAIL: { text: 'Failed', color: THEME.state_failed, backgroundColor: THEME.pl_bg_status_failed },
  PENDING: { text: 'Pending', color: THEME.state_pending, backgroundColor: THEME.pl_bg_status_pending },
} as const;

export function TransactionStatusTag({ tranData }: { tranData: Pick<PaymentResult, 'status'> }) {
  const { text, color, backgroundColor } = tags[tranData.status];
  return (
    <View style={[styles.tag, { borderColor: color, backgroundColor }]}>
      <VynText size="xxs" fontStyle="bold" color={color}>
        {text}
      </VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { paddingHorizontal: 12, paddingVertical: 4, borderWidth: 2, borderRadius: 16 },
});
