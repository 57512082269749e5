/*
 * Chooses between two views of a month by `bonusUnlocked`: the total of the 5X points, or the rule
 * for earning them. The rule takes its amount from the first category alone and states it for all
 * three, so it relies on the categories sharing one threshold. For example, a
 * `minimumThresholdAmount` of 500 gives "Spend ₹500 across 3 eligible categories".
 */
import { StyleSheet, View } from 'react-native';
import type { FiveXRewardSummary } from '../../../../shared/campaigns/fiveX/fiveXMonth';
import { Icon } from '../../../../ui/icons/Icon';
import { Coin } from '../../../../ui/money/Coin';
import { MoneyComp } from '../../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

/** Shows the 5X reward points of a month. If 5X isn't unlocked, shows how to unlock it. */
export const FiveXHeader = ({
  summary: { bonusUnlocked, totalBonusUnlocked, categoryPointDetails },
}: {
  summary: FiveXRewardSummary;
}) =>
  bonusUnlocked ? (
    <View style={styles.total}>
      <VynText fontStyle="bold" textAlign="left" style={styles.text}>
        Total 5X Earning
      </VynText>
      <Coin />
      <MoneyComp amount={totalBonusUnlocked} size="xs" hideCurrencySymbol />
    </View>
  ) : (
    <View style={styles.rule}>
      <Icon name="info" size={16} color={THEME.waitlist_blue} />
      <VynText size="xxs" textAlign="left" style={styles.text}>
        {`Spend ₹${categoryPointDetails[0]?.minimumThresholdAmount ?? ''} across 3 eligible categories to earn 5X rewards on your top 2 categories.`}
      </VynText>
    </View>
  );

/**
 * Both views use `text`: it takes the free width, which moves the coin and the total to the right
 * edge and lets the longer rule wrap beside its icon.
 */
const styles = StyleSheet.create({
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    borderColor: THEME.divider_grey,
  },
  rule: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.sm,
    borderRadius: 28,
    backgroundColor: THEME.bg_blue_tint,
  },
  text: { flex: 1 },
});
