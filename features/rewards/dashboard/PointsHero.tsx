/*
 * Shows the points balance at the top of the rewards tab, with buttons that lead to spending
 * points and to the history. The balance comes from `usePoints`; `NewRewards` starts the fetch, so
 * nothing is loaded here.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { usePoints } from '../../../shared/rewards/points/pointsBalance';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

export function PointsHero({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  // Null shows "**" in place of a number. The check is `=== null` and not a test for falsy values,
  // so a balance of 0 still appears as a number.
  const points = usePoints();
  return (
    <View style={styles.hero}>
      <VynText size="xxs" color="white">
        Your points
      </VynText>
      <View style={styles.balance}>
        <Coin size={32} />
        <VynText size="t36" fontStyle="bold" color="white" numberOfLines={1} adjustsFontSizeToFit>
          {points === null ? '**' : getMoney(points, true, true)}
        </VynText>
      </View>
      <VynButton
        text="Use Points"
        color={THEME.bg_white}
        textColor={THEME.text_black}
        onPress={() => navigation.navigate('RedeemableTransactions')}
      />
      <UnderlineButton
        text="Activity History"
        color="white"
        fontSize="xxs"
        onPress={() => navigation.navigate('ActivityHistory')}
      />
    </View>
  );
}

/**
 * The background is the colour that `NewRewards` gives the status bar, so both look like one area.
 * The rounded lower corners end it.
 */
const styles = StyleSheet.create({
  hero: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.l,
    borderBottomLeftRadius: DIMENSIONS.BORDER_RADIUS_3,
    borderBottomRightRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.tabs_top_primary,
  },
  balance: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
});
