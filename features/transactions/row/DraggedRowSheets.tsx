/*
 * Shows the sheets that follow when a customer drags a row to repay it with points: a
 * confirmation, a notice about too few points, and a success message. The state lives in
 * `useDraggedRow`: `sheet` selects at most one of them, and `row` supplies the amount. All three
 * close through the same `closeSheet`.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { pointsFor } from '../../rewards/points/spendPoints';
import { RedeemedModal } from '../../rewards/redeem/RedeemedModal';
import { RepaySheet } from '../points/RepaySheet';
import { useDraggedRow } from './useDraggedRow';

/** For all rows of a list: every page with a `TransactionView` holds one. */
export function DraggedRowSheets() {
  const { row, sheet, closeSheet, redeem } = useDraggedRow();
  // Falls back to 0 because the text with `pointsFor(amount)` is built on every render, even when
  // there is no row.
  const amount = row?.purchase.amount ?? 0;
  // `RepaySheet` and `RedeemedModal` have no visibility flag: they get the amount when it is their
  // turn, and otherwise null.
  return (
    <>
      <RepaySheet amount={sheet === 'confirm' ? amount : null} closeModal={closeSheet} onRedeem={redeem} />
      <Drawer isVisible={sheet === 'inadequate'} closeModal={closeSheet} label="Inadequate points">
        <DrawerMarker />
        <View style={styles.column}>
          <VynText size="r" fontStyle="bold" accessibilityRole="header">
            Inadequate points
          </VynText>
          <VynText color={THEME.text_body_main} style={styles.text}>
            {`This transaction needs ${pointsFor(amount)} points. You don’t have that many yet.`}
          </VynText>
          <VynButton
            type={VynButtonTypes.ACTIVE}
            text="Got It"
            width={VynButtonWidthSize.SMALL}
            onPress={closeSheet}
          />
        </View>
      </Drawer>
      <RedeemedModal amount={sheet === 'redeemed' ? amount : null} close={closeSheet} />
    </>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 20 },
});
