/*
 * Renders a section of an offer that the customer can expand. The component keeps no state: the
 * parent owns `isOpen` and changes it in `toggle`. The amounts go through `AmountRow`, which
 * decides whether a value is worth showing, while the tenure is shown as text and therefore has
 * its own check.
 */
import { StyleSheet, View } from 'react-native';
import type { Offer } from '../../../shared/rewards/offers/Offer';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DashedLine } from '../../../ui/DashedLine';
import { Icon } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface MoreInfoProps {
  offer: Offer;
  isOpen: boolean;
  toggle: () => void;
}

/** Section with the amounts of an offer, such as the minimum purchase. Missing amounts are left out. */
export const MoreInfo = ({ offer, isOpen, toggle }: MoreInfoProps) => (
  <View style={styles.block}>
    <Touchable label="More Info" state={{ expanded: isOpen }} onPress={toggle} style={styles.head}>
      <VynText size="s" fontStyle="bold" textAlign="left">
        More Info
      </VynText>
      <View style={styles.toggle}>
        <Icon name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'} size={20} color={THEME.bg_button} />
      </View>
    </Touchable>
    {isOpen && (
      <>
        <AmountRow title="Minimum Transaction Amt." value={offer.minTxnAmount} />
        {typeof offer.tenure === 'string' && offer.tenure !== '' && (
          <View style={styles.row}>
            <VynText size="xxs">Eligible Tenure (in months)</VynText>
            <VynText fontStyle="bold" textAlign="right" style={styles.value}>
              {offer.tenure}
            </VynText>
          </View>
        )}
        <AmountRow title="Max Cashback" value={offer.maxCashback} />
      </>
    )}
    <DashedLine />
  </View>
);

/**
 * Accepts `unknown`, because an amount may be a number, a text or missing. The text "1500" is
 * shown as 1500, and anything other than a number or a text counts as 0.
 */
function AmountRow({ title, value }: { title: string; value: unknown }) {
  const amount = typeof value === 'number' || typeof value === 'string' ? Number(value) : 0;
  // Hides amounts between -1 and 1, so 0.5 gives no row. The negated comparison also catches
  // `NaN`: "abc" fails `>= 1` and is hidden, whereas a check with `< 1` would let it through.
  if (!(Math.abs(amount) >= 1)) return null;
  return (
    <View style={styles.row}>
      <VynText size="xxs">{title}</VynText>
      <MoneyComp amount={amount} size="xs" />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: DIMENSIONS.SPACING.sm },
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  toggle: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_selected,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: DIMENSIONS.SPACING.s },
  value: { flexShrink: 1 },
});
