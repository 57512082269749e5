/*
 * Draws the row of UPI Lite, both as the selected account and in the list of accounts. The colors
 * come from the given account, but the balance comes from the store `useUpiLite`, so a visible row
 * updates when the balance arrives. The caller decides through `isSufficient` whether the balance
 * is enough.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AccountChoice } from '../../../shared/upi/linking/AccountLinking';
import { useUpiLite } from '../../../shared/upi/lite/useUpiLite';
import type { TouchableProps } from '../../../ui/buttons/Touchable';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { AccountRow } from '../linking/AccountRow';

interface UPILiteAccountProps extends Pick<TouchableProps, 'onPress' | 'disabled' | 'role' | 'state'> {
  account: AccountChoice;
  /** Element at the end of the row, although the prop is named `leftComp`. */
  leftComp?: ReactNode;
  /**
   * If false, the row is dimmed and can't be pressed, whatever `disabled` says. If omitted, it
   * counts as true.
   */
  isSufficient?: boolean;
}

export function UPILiteAccount({
  account,
  leftComp,
  disabled = false,
  isSufficient = true,
  ...touchable
}: UPILiteAccountProps) {
  // Loading takes precedence over `upiLiteState`, so an earlier balance isn't shown during a new
  // check. After that, only the state `ACTIVE` shows an amount.
  const { upiLiteState, currentBalance, isCurrentBalanceLoading } = useUpiLite();
  const { backgroundColor, textColor } = account.uiData;
  return (
    <AccountRow
      {...touchable}
      disabled={disabled || !isSufficient}
      style={{ backgroundColor, opacity: isSufficient ? 1 : 0.5 }}
    >
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left" color={textColor}>
          UPI Lite
        </VynText>
        {isCurrentBalanceLoading ? (
          <VynText color={textColor}>Checking your balance …</VynText>
        ) : upiLiteState === 'ACTIVE' ? (
          <View style={styles.balance}>
            <VynText color={textColor}>{isSufficient ? 'Balance:' : 'Insufficient Balance:'}</VynText>
            <MoneyComp amount={currentBalance} size="xs" textColor={textColor} />
          </View>
        ) : (
          <VynText color={textColor}>Can’t show the balance now</VynText>
        )}
      </View>
      {leftComp}
    </AccountRow>
  );
}

const styles = StyleSheet.create({
  texts: { flexShrink: 1, gap: DIMENSIONS.SPACING.xs },
  balance: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
