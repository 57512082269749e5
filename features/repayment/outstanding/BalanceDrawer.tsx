import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RepaymentSheet } from '../RepaymentSheet';
import type { BreakDownRow, useOutStandingBalance } from './useOutStandingBalance';

interface BalanceDrawerProps {
  isVisible: boolean;
  closeModal: () => void;
  breakDown: NonNullable<ReturnType<typeof useOutStandingBalance>['breakDown']>;
}

/** How the company comes to what is owed. */
export const BalanceDrawer = ({ isVisible, closeModal, breakDown }: BalanceDrawerProps) => (
  <RepaymentSheet title={breakDown.title} isVisible={isVisible} closeModal={closeModal}>
    <VynText color={THEME.text_body_main} style={styles.text}>
      {breakDown.headerText}
    </VynText>
    <View style={styles.rows}>
      {breakDown.breakDownList.map((row) => (
        <Row key={row.title} {...row} />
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

const Row = ({ icon, title, amount }: BreakDownRow) => (
  <View style={styles.row}>
    {icon ? (
      <RoundIcon name={icon} size={SIGN} color={THEME.text_black} backgroundColor={THEME.button_inactive} />
    ) : (
      <View style={{ width: SIGN }} />
    )}
    <VynText textAlign="left" style={styles.title}>
      {title}
    </VynText>
    <MoneyComp amount={amount} size="xs" />
  </View>
);

const SIGN = 20;
const styles = StyleSheet.create({
  text: { lineHeight: 20 },
  rows: { alignSelf: 'stretch', gap: DIMENSIONS.SPACING.r },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  title: { flex: 1 },
});
