/*
 * Renders a drawer whose visibility depends on one nullable prop, so the parent owns the state.
 * The Done button and the drawer itself call the same `close`, and the drawer stays visible until
 * the parent sets `amount` to null. An amount of 0 would still show it.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton } from '../../ui/buttons/VynButton';
import { Icon } from '../../ui/icons/Icon';
import { getMoney } from '../../ui/money/getMoney';
import { BottomDrawer } from '../../ui/sheets/BottomDrawer';
import { useLastNonNull } from '../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';
import { pointsText } from './points/spendPoints';

/**
 * Confirms that the customer has paid with reward points. `amount` is the paid amount in rupees. The modal is hidden
 * while `amount` is null.
 */
export function RedeemedModal({ amount, close }: { amount: number | null; close: () => void }) {
  // Keeps the last amount for the texts while the drawer closes. When `amount` goes from 625 to
  // null, `isVisible` turns false, but the texts still say 625 instead of 0. The 0 applies only
  // before the first amount, while the drawer is hidden.
  const paid = useLastNonNull(amount) ?? 0;
  return (
    <BottomDrawer isVisible={amount !== null} closeModal={close} modalType="modal" label="Points redeemed">
      <View style={styles.column}>
        <View style={styles.check}>
          <Icon name="check" size={32} strokeWidth={3} color={THEME.state_success} />
        </View>
        <VynText size="xxl" fontStyle="bold" numberOfLines={1} adjustsFontSizeToFit>
          {getMoney(paid)}
        </VynText>
        <VynText color={THEME.text_body_main}>
          {`You paid ${getMoney(paid)} of the card bill with ${pointsText(paid)}.`}
        </VynText>
        <VynButton text="Done" onPress={close} />
      </View>
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  column: { width: '85%', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  check: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_good,
  },
});
