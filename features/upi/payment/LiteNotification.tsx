import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { readAmount } from '../../../ui/money/moneyParts';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { PaymentResult } from '../bridge/payments';
import { UpiLogo } from '../home/UpiLogo';
import { useUpiLite } from '../lite/useUpiLite';

const MOST_BY_LITE = 500;

/** After a small payment: the next one could do without a PIN. */
export function LiteNotification({ tranData: { amount } }: { tranData: Pick<PaymentResult, 'amount'> }) {
  const isOffered = useUpiLite((state) => state.upiLiteState === 'INACTIVE');
  if (!isOffered || !amount || readAmount(amount) > MOST_BY_LITE) return null;
  return (
    <Touchable onPress={() => useUpiLite.getState().startProcess()} style={styles.row}>
      <UpiLogo height={16} />
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left">
          Activate UPI Lite
        </VynText>
        <VynText size="xxs" textAlign="left">
          Pin free transactions below ₹500
        </VynText>
      </View>
      <Icon name="chevron-right" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_tint,
  },
  texts: { flex: 1 },
});
