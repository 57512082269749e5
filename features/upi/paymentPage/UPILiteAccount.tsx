import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { AccountChoice } from '../linking/AccountLinking';
import { AccountRow } from '../linking/AccountRow';
import { useUpiLite } from '../lite/useUpiLite';

interface UPILiteAccountProps {
  account: AccountChoice;
  onPress: () => void;
  /** At the end of the row. */
  leftComp?: ReactNode;
  disabled?: boolean;
  isSufficient?: boolean;
}

/** The wallet as a row of a list of accounts. */
export function UPILiteAccount({
  account,
  onPress,
  leftComp,
  disabled = false,
  isSufficient = true,
}: UPILiteAccountProps) {
  const balance = useUpiLite((state) => state.currentBalance);
  const { backgroundColor, textColor } = account.uiData;
  return (
    <AccountRow
      onPress={onPress}
      disabled={disabled || !isSufficient}
      style={{ backgroundColor, opacity: isSufficient ? 1 : 0.5 }}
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
    </AccountRow>
  );
}

const styles = StyleSheet.create({
  texts: { flexShrink: 1, gap: DIMENSIONS.SPACING.xs },
  balance: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
