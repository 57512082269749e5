/*
 * Shows a purchase's price in reward points and lets the customer confirm the repayment. The rupee
 * amount passes through `pointsFor` and `shortMoney` before it is displayed. The component repays
 * nothing itself: the button only calls `onRedeem`, and the caller does the rest.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Coin } from '../../../ui/money/Coin';
import { shortMoney } from '../../../ui/money/getMoney';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { pointsFor } from '../../rewards/points/spendPoints';

interface RepaySheetProps {
  /** Amount of the purchase in rupees. The sheet is closed if the amount is null. */
  amount: number | null;
  /**
   * Must lead to `amount` becoming null, because the sheet has no open state of its own.
   */
  closeModal: () => void;
  /**
   * Gets no arguments, so the caller must remember which purchase is being confirmed.
   */
  onRedeem: () => void;
}

/** Asks the customer to confirm that a purchase is repaid with reward points. */
export function RepaySheet({ amount, closeModal, onRedeem }: RepaySheetProps) {
  // Keeps a number to show while the sheet closes: if `amount` goes from 500 to null, `shown`
  // stays 500. It is 0 until there has been an amount.
  const shown = useLastNonNull(amount) ?? 0;
  // Visibility depends on `amount`, because `shown` is never null. An amount of 0 still opens the
  // sheet.
  return (
    <Drawer isVisible={amount !== null} closeModal={closeModal} label="Repay with Points">
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="l" fontStyle="bold">
          {'Repay this\ntransaction using'}
        </VynText>
        <View style={styles.pill}>
          <Coin size={20} />
          <VynText size="r" fontStyle="bold">
            {shortMoney(pointsFor(shown), true)}
          </VynText>
        </View>
        <VynButton
          type={VynButtonTypes.ACTIVE}
          text="Redeem Now"
          width={VynButtonWidthSize.LARGE}
          onPress={onRedeem}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.l, paddingTop: DIMENSIONS.SPACING.s },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_light_blue,
  },
});
