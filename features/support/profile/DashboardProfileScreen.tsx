import { ScrollView, StyleSheet, View } from 'react-native';
import { checkForKey, numberAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useIsMainHolder } from '../../../core/session/cardHolder';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { limitHistory } from '../../../shared/card/limit/limitHistory';
import { spendingLimitIn } from '../../../shared/cardBill/balances';
import { emiCharges } from '../../../shared/emi/emiCharges';
import { pointsBalance, usePoints } from '../../../shared/rewards/points/pointsBalance';
import { RowPanel } from '../../../ui/boxes/RowPanel';
import { Screen } from '../../../ui/Screen';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { NewDashboardBanner } from './NewDashboardBanner';
import { ProfileHeader } from './ProfileHeader';
import { ProfileTab } from './ProfileTab';
import { profileSections } from './profileTiles';
import { useProfileBanners } from './useProfileBanners';
import { userAccounts } from './userAccounts';

/**
 * Refetches the bank accounts and the reward points, because they may have changed since the last visit. An empty limit
 * history is refetched, too, because the customer may have got their first new credit limit. The other data is fetched
 * only once.
 */
function load(): void {
  userAccounts.invalidate();
  pointsBalance.invalidate();
  if (limitHistory.getData()?.length === 0) limitHistory.invalidate();
  for (const query of [userAccounts, emiCharges, limitHistory]) query.fetchIfNeeded();
  pointsBalance.fetchIfNeeded().then(countPoints);
}

/** Logs the customer's reward points to analytics. Logs nothing if the points are unknown. */
function countPoints(): void {
  const points = pointsBalance.getData();
  if ((checkForKey('rewardPoint', points, true) ?? null) === null) return;
  const names = [
    'rewardPointsBalance',
    'rewardsLifeTimeEarned',
    'rewardsLifeTimeRedeemed',
    'lifeTimeSavings',
  ] as const;
  analytics.event(
    'Value_RewardBalance',
    Object.fromEntries(names.map((name) => [name, numberAt(name, points)])),
  );
}

/** Page with the customer's profile and settings. Each row appears when its data is loaded. */
export default function DashboardProfileScreen() {
  const navigation = useNavigation();
  const { banners, notify } = useProfileBanners();
  const plan = emiCharges.useData();
  const ownsBill = useIsMainHolder();
  const wasLimitChanged = limitHistory.useData((state) => (state.data?.length ?? 0) > 0);
  const facts = {
    isPlanLoading: !plan.data && !plan.hasFailed,
    billDay: plan.data?.billDay,
    ownsBill,
    dueDays: plan.data?.dueDays,
    creditLimit: useSession(spendingLimitIn),
    // Only the main card holder sees the limit history, because the limit belongs to the whole account.
    hasLimitHistory: ownsBill && wasLimitChanged,
    hasAccounts: userAccounts.useData((state) => state.data !== undefined && !state.hasFailed),
    points: usePoints(),
  };

  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName: 'DashboardProfileScreen' });
    load();
  });

  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
      hasSafeArea
    >
      <ScrollView contentContainerStyle={styles.page}>
        <ProfileHeader />
        {banners.length > 0 && (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.banners}
          >
            {banners.map((banner) => (
              <NewDashboardBanner
                key={banner.title + banner.body}
                banner={banner}
                isAlone={banners.length === 1}
                notify={notify}
              />
            ))}
          </ScrollView>
        )}
        {profileSections(facts).map(({ title, tiles }) => (
          <View key={title} style={styles.section}>
            <SectionTitle title={title} />
            <RowPanel>
              {tiles.map((tile) => (
                <ProfileTab key={tile.title} tile={tile} />
              ))}
            </RowPanel>
          </View>
        ))}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.l, paddingBottom: DIMENSIONS.SPACING.xl },
  banners: { gap: DIMENSIONS.SPACING.sm, paddingHorizontal: DIMENSIONS.SPACING.l },
  section: { gap: DIMENSIONS.SPACING.sm },
});
