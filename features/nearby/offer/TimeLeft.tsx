/*
 * Renders a pressable row with a label, a countdown and a chevron. The expiry is read from the
 * shared active offer and turned into the countdown's length by `getExpiryTime`. When the
 * countdown ends, it calls `endActiveOffer` from the same module, so the row keeps no state of its
 * own.
 */
import { StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { endActiveOffer, useActiveOffer } from '../../../shared/nearby/activeOffer';
import { DealCapsuleTimer } from '../../../shared/rewards/deals/DealCapsuleTimer';
import { getExpiryTime } from '../../../shared/rewards/deals/dealTimes';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Shows the remaining time of the active offer. Pressing it opens the page that explains how to use the offer. */
export function TimeLeft() {
  const navigation = useNavigation();
  // Without an active offer this is undefined and goes to `getExpiryTime` as it is, because the
  // row doesn't hide itself.
  const expiry = useActiveOffer()?.exclusiveOfferExpiry;
  return (
    <Touchable onPress={() => navigation.navigate('OfferTimer')} style={styles.row}>
      <VynText fontStyle="semiBold" textAlign="left" style={styles.text}>
        Time left
      </VynText>
      <DealCapsuleTimer totalTimeInSeconds={getExpiryTime(expiry)} format="MS" onTimerEnd={endActiveOffer} />
      <Icon name="chevron-right" size={20} color={THEME.text_gray} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: MIN_TOUCH_SIZE, flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  text: { flex: 1 },
});
