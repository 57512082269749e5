/*
 * Shows in a sheet how the outstanding amount is made up. The title, the header text and the rows
 * come ready-made from `useOutStandingBalance`, and nothing is calculated here.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { BalanceModalDetailRow } from '../../../ui/money/BalanceModalDetailRow';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RepaymentSheet } from '../RepaymentSheet';
import type { useOutStandingBalance } from './useOutStandingBalance';

interface BalanceDrawerProps {
  /**
   * The parent owns this state. Both the sheet and the button only ask for a change through
   * `closeModal`.
   */
  isVisible: boolean;
  closeModal: () => void;
  /**
   * Can't be undefined, so the parent has to wait for the breakdown before it renders the drawer.
   * The row titles serve as React keys and must be unique.
   */
  breakDown: NonNullable<ReturnType<typeof useOutStandingBalance>['breakDown']>;
}

export const BalanceDrawer = ({ isVisible, closeModal, breakDown }: BalanceDrawerProps) => (
  <RepaymentSheet title={breakDown.title} isVisible={isVisible} closeModal={closeModal}>
    <VynText color={THEME.text_body_main} style={styles.text}>
      {breakDown.headerText}
    </VynText>
    <View style={styles.rows}>
      {breakDown.breakDownList.map((row) => (
        <BalanceModalDetailRow key={row.title} {...row} />
      ))}
    </View>
    <VynButton
      type={VynButtonTypes.ACTIVE}
      text="Got it"
      width={VynButtonWidthSize.SMALL}
      onPress={closeModal}
    />
  </RepaymentSheet>
);

const styles = StyleSheet.create({
  text: { lineHeight: 20 },
  rows: { alignSelf: 'stretch', gap: DIMENSIONS.SPACING.r },
});
