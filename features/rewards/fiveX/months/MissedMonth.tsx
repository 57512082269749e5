/*
 * Tells the customer that last month brought no 5X bonus, which minimum spend is needed and what
 * the usual reasons are. It only formats the threshold that it is given; whether the month was
 * missed is decided by the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Tag } from '../../../../shared/campaigns/fiveX/Tag';
import { BulletList } from '../../../../ui/BulletList';
import { InfoNoteContainer } from '../../../../ui/boxes/InfoNoteContainer';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { convertToMoneyFormat } from '../../../../ui/money/convertToMoneyFormat';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

/**
 * General reasons, the same for each customer. They aren't derived from the customer's purchases,
 * so the list doesn't say which reason applied.
 */
const reasons = [
  'You did not spend on at least 3 rewarding categories',
  'Refunds or EMI transactions resulted in zero spends in a specific category.',
];

/**
 * `threshold` is the minimum spend for one category, not for the three together. It is undefined
 * if the caller has no category to read it from. The amount is shown without decimals.
 */
export const MissedMonth = ({ threshold }: { threshold: number | undefined }) => (
  <View style={styles.column}>
    <RoundIcon name="schedule" size={64} color={THEME.state_pending} backgroundColor={THEME.bg_yellow_info} />
    <VynText size="s" fontStyle="bold">
      Oops, missed earning 5x bonus last month
    </VynText>
    <InfoNoteContainer
      style={{ containerWidth: '100%' }}
      text={`You need to spend at least ${convertToMoneyFormat({ amount: threshold, showDecimal: false })} in 3 rewarding categories to unlock 5x for a given month.`}
    />
    <View style={styles.reasons}>
      <View style={styles.tag}>
        <Tag
          text="Reasons for ineligibility"
          width="auto"
          color="black"
          bgColor={THEME.bg_white}
          borderColor={THEME.divider_grey}
          textStyle={{ size: 'xxs', fontStyle: 'semiBold' }}
        />
      </View>
      <BulletList size="xxs" texts={reasons} />
    </View>
  </View>
);

/**
 * `tag` is positioned absolutely, so it takes no space in the box and the bullet list doesn't move
 * down. The negative `top` lifts it onto the upper border, where its white background covers the
 * line behind it.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  reasons: {
    width: '100%',
    marginTop: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    borderColor: THEME.divider_grey,
  },
  tag: { position: 'absolute', top: -11, left: 12 },
});
