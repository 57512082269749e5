import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { AccountChoice } from '../linking/AccountLinking';
import { useUpiLite } from '../lite/useUpiLite';

interface UPILiteAccountProps {
  account: AccountChoice;
  onPress: () => void;
  /** At the end of the row. */
  leftComp?: ReactNode;
  isSufficient?: boolean;
}

/** The wallet as a row of a list of accounts. */
export function UPILiteAccount({ account, onPress, leftComp, isSufficient = true }: UPILiteAccountProps) {
  const balance = useUpiLite((state) => state.currentBalance);
  const { backgroundColor, textColor } = account.uiData;
  return (
    <Touchable
      onPress={onPress}
      disabled={!isSufficient}
      style={[styles.row, { backgroundColor, opacity: isSufficient ? 1 : 0.5 }]}
    >
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left" color={textColor}>
          UPI Lite
        </VynText>
        <View style={styles.balance}>
          <VynText color={textColor}>{isSufficient ? 'Balance:' : 'Insufficient Balance:'}</VynText>
          <MoneyComp amount={balance} size="xs" textColor={textColor} />
        </View>
      </View>
      {leftComp}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
  texts: { flexShrink: 1, gap: DIMENSIONS.SPACING.xs },
  balance: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
