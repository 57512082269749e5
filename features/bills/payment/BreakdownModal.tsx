/*
 * Shows a drawer that splits a payment into bill amount, platform fee and total, above a button
 * that pays. It calculates nothing and keeps no state: the amounts, the visibility and both
 * callbacks come from the parent. The total row and the button text read the same value, so they
 * can't differ.
 */
import { StyleSheet, View } from 'react-native';
import { BBPSLogo } from '../../../shared/bills/BBPSLogo';
import { VynButton, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { HeaderText, VynText } from '../../../ui/VynText';

interface BreakdownModalProps {
  isVisible: boolean;
  close: () => void;
  billAmount: string;
  /** Platform fee including GST. */
  BbpsFee: number;
  /**
   * Isn't checked against the other rows. For a bill of "500" and a fee of 5.9, the parent must
   * pass 505.9, or the breakdown doesn't add up.
   */
  totalPayable: number;
  /**
   * Pressing the button calls only this. The parent must also set `isVisible` to false if the
   * drawer should close.
   */
  onPay: () => void;
}

export const BreakdownModal = ({
  isVisible,
  close,
  billAmount,
  BbpsFee,
  totalPayable,
  onPay,
}: BreakdownModalProps) => (
  <Drawer isVisible={isVisible} closeModal={close} label="Payment breakdown">
    <DrawerMarker />
    <HeaderText size="m">Payment breakdown</HeaderText>
    <View style={styles.card}>
      <Line title="Bill Amount" amount={billAmount} />
      <Line title="Platform Fee + GST" amount={BbpsFee} />
      <View style={styles.total}>
        <Line title="Total" amount={totalPayable} />
      </View>
    </View>
    <VynButton text={`Pay ${getMoney(totalPayable)}`} width={VynButtonWidthSize.LARGE} onPress={onPay} />
    <BBPSLogo />
  </Drawer>
);

/**
 * Can be defined below `BreakdownModal`, because it is first read when the drawer renders, after
 * the module has loaded.
 */
const Line = ({ title, amount }: { title: string; amount: string | number }) => (
  <View style={styles.line}>
    <VynText size="xs">{title}</VynText>
    <MoneyComp amount={amount} size="xs" />
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
    marginVertical: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_blue_tint,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  total: { paddingTop: DIMENSIONS.SPACING.sm, borderTopWidth: 1, borderTopColor: THEME.bg_white },
});
