/*
 * Turns the shared query for the last bonus into a row with the amount, the month and a coloured
 * status badge. The component doesn't start the request itself; it reads what the query holds and
 * follows its changes.
 */
import { StyleSheet, View } from 'react-native';
import { monthBack } from '../../../core/helpers/monthsBack';
import {
  returnBackgroundColor,
  returnText,
  returnTextColor,
} from '../../../shared/rewards/exclusives/rewardBadge';
import { lastBonus } from '../../../shared/rewards/points/summaries';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Shows last month's bonus points. Renders nothing if the customer got no bonus, or if the bonus couldn't be loaded.
 */
export function BonusStatus() {
  // Maps a failure to null even if the query still holds data, so failed and missing answers both
  // end at the check below.
  const bonus = lastBonus.useData((state) => (state.hasFailed ? null : state.data));
  // Catches a bonus of 0 as well as a missing one, since 0 is falsy.
  if (!bonus?.bonusPoints) return null;
  // Converted once, so that the text and both colours of the badge are looked up with the same
  // key: "credited" becomes "CREDITED". Without a status, the row has no badge.
  const status = bonus.status?.toUpperCase();
  return (
    <View style={styles.row}>
      <Coin size={28} />
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left">
          {`${getMoney(bonus.bonusPoints, true, true)} bonus points`}
        </VynText>
        <VynText size="xxs" textAlign="left" color={THEME.text_body_main}>
          {`Your bonus for ${monthBack(1).title}`}
        </VynText>
      </View>
      {status && (
        <View style={[styles.badge, { backgroundColor: returnBackgroundColor(status) }]}>
          <VynText size="xxxs" fontStyle="bold" color={returnTextColor(status)}>
            {returnText(status)}
          </VynText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: 16,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  texts: { flex: 1 },
  badge: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 8 },
});
