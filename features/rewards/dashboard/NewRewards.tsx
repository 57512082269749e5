/*
 * Puts the rewards tab together and decides which data its sections get. The introduction comes
 * first; once `step` is "none", the dashboard is shown. `selected` is an index in `months` and
 * picks the query for the category points, while `load` must pick the same query to fetch. Focus
 * fetches what is needed, and a pull to refresh invalidates the queries before it fetches again.
 * Sections such as `BonusStatus` and `NetworkOffers` get no data from here, although some of their
 * queries are fetched here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { monthBack, monthsOfCard } from '../../../core/helpers/monthsBack';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useObserved } from '../../../core/records/observable';
import { analytics } from '../../../platform/analytics';
import { BannerComponent } from '../../../shared/banners/BannerComponent';
import { fiveXMonth } from '../../../shared/campaigns/fiveX/fiveXMonth';
import { format5xData } from '../../../shared/campaigns/fiveX/format5xData';
import { visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import { hasFeature } from '../../../shared/card/manage/eligibilities';
import { prizeCampaigns } from '../../../shared/rewards/exclusives/prizeCampaigns';
import { visaOffers } from '../../../shared/rewards/offers/offerQueries';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { lastBonus, monthSummary, rangeSummaries } from '../../../shared/rewards/points/summaries';
import { referralProgramme } from '../../../shared/rewards/referral/referralProgramme';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { Screen } from '../../../ui/Screen';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { FiveXBanner } from '../fiveX/FiveXBanner';
import { FiveXCategoryTabs } from '../fiveX/months/FiveXCategoryTabs';
import { EntryPoints } from '../journeys/EntryPoints';
import { OffersBanner } from '../offersTab/OffersBanner';
import { BonusStatus } from './BonusStatus';
import { FestivalBanner } from './FestivalBanner';
import { FiveXProgress } from './FiveXProgress';
import { Introduction } from './Introduction';
import { IntroModal } from './IntroModal';
import { MonthSheet } from './MonthSheet';
import { NetworkOffers } from './NetworkOffers';
import { PointsHero } from './PointsHero';
import { PointsSummary } from './PointsSummary';
import { ReferralDrawer } from './ReferralDrawer';
import { useIntroduction } from './useIntroduction';
import { usePassIntroduction } from './usePassIntroduction';

/**
 * Queries that don't depend on the selected month. They are fetched on focus and invalidated on
 * refresh. `referralProgramme` is kept apart, because a refresh doesn't reload it.
 */
const others = [lastBonus, visaOffers, prizeCampaigns, visibleCampaigns];

/** Returns the current month and the previous three months. Months before the card's start month are left out. */
const monthsToChoose = () =>
  Array.from({ length: Math.min(monthsOfCard() ?? 0, 3) + 1 }, (_, months) => monthBack(months));

/** Rewards tab with the customer's reward points, the points for each spending category, and ways to earn more. */
export default function NewRewards() {
  const navigation = useNavigation();
  const { step, goOn } = useIntroduction();
  const hasRanges = useObserved(() => hasFeature('5x_Ration'));
  const hasPass = useObserved(() => hasFeature('VOREDOV'));
  const mayInvite = referralProgramme.useData((state) => state.data?.referralActive === true);
  // Passes the function itself, so React calls it for the first render only. A card whose
  // `monthsOfCard()` is 1 gets two months, one with 8 gets four, and an unknown value gives just
  // the current month.
  const [months, setMonths] = useState(monthsToChoose);
  // Index in `months`, where 0 is the current month. `refresh` has to reset it together with
  // `months`, because the same index can mean another month afterwards.
  const [selected, setSelected] = useState(0);
  // One state for both sheets, so they can't be open at the same time.
  const [sheet, setSheet] = useState<'months' | 'referral'>();
  const closeSheet = () => setSheet(undefined);
  const pass = usePassIntroduction(navigation);

  // Both queries are observed in every render, because hooks can't be called conditionally. The
  // choice between their results follows below.
  const query = monthSummary(months[selected]);
  const ofMonth = query.useData();
  const ofRanges = rangeSummaries.useData();
  // `rangeSummaries` supplies the category points for the current month only. Earlier months come
  // from `monthSummary`, even for customers with the feature.
  const usesRange = hasRanges && selected === 0;
  // Keeps `hasFailed` of the range query but narrows its data to the current month, so that both
  // branches have the same shape for the code below.
  const { data, hasFailed } = usesRange ? { ...ofRanges, data: ofRanges.data?.current } : ofMonth;

  // The defaults are the values of the last render. Callers that have just set new state must pass
  // the new values, because `selected` and `months` don't change until the next render.
  const load = (place = selected, listed = months) => {
    pointsBalance.fetchIfNeeded();
    // Repeats the condition of `usesRange` with `place` instead of `selected`. If the two
    // differed, the page would fetch one query and show another.
    return (hasRanges && place === 0 ? rangeSummaries : monthSummary(listed[place])).fetchIfNeeded();
  };
  // Also runs while the introduction is on screen, so the dashboard's data may already be there
  // when the introduction ends.
  useFocusEffect(() => {
    analytics.event('Page_DashBoardRewards');
    load();
    for (const each of [...others, referralProgramme]) each.fetchIfNeeded();
  });
  // Invalidation comes before fetching, because `fetchIfNeeded` could otherwise keep the old data.
  const refresh = () => {
    // A new month may have begun since the page was opened.
    const current = monthsToChoose();
    setMonths(current);
    setSelected(0);
    // Invalidates all listed months but fetches just the current one below. The others are loaded
    // again when the customer chooses them.
    for (const each of [...current.map(monthSummary), rangeSummaries, pointsBalance, ...others])
      each.invalidate();
    // Passes both values, since this closure still sees the old month and the old list.
    load(0, current);
    for (const each of others) each.fetchIfNeeded();
  };

  // Shared by the introduction and the dashboard, so the colours stay the same when one replaces
  // the other.
  const frame = {
    navigation,
    barStyle: 'light-content',
    statusBgColor: THEME.tabs_top_primary,
    screenBgColor: THEME.bg_primary_background,
  } as const;
  // `step` is undefined while the phone's storage is being read, which shows the loading state
  // instead of a flash of the wrong page. This return must stay below all hooks, because their
  // order may not change between renders.
  if (step !== 'none')
    return (
      <Screen {...frame} isLoading={!step}>
        {step && <Introduction key={step} step={step} onEnd={goOn} />}
      </Screen>
    );

  // Hides the progress towards 5X reward points for earlier months, because customers can only unlock 5X in the current
  // month.
  const fiveX = selected === 0 && !hasRanges ? format5xData(data) : undefined;
  // The tabs and the banner for 5X exclude each other: the tabs need `hasRanges`, and `fiveX` is
  // undefined with it. For an earlier month, neither is shown.
  return (
    <Screen {...frame}>
      <ScrollView
        refreshControl={<PullToRefresh onRefresh={refresh} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <PointsHero navigation={navigation} />
        <EntryPoints navigation={navigation} />
        {usesRange && ofRanges.data && (
          <FiveXCategoryTabs
            current={fiveXMonth(ofRanges.data.current)}
            previous={fiveXMonth(ofRanges.data.previous)}
            navigation={navigation}
          />
        )}
        {fiveX && <FiveXBanner data={fiveX} navigation={navigation} />}
        <SectionTitle title="Points by category">
          <Touchable
            label={`Points for ${months[selected].title}. Choose another month`}
            disabled={months.length < 2}
            hitSlop={8}
            onPress={() => setSheet('months')}
            style={styles.month}
          >
            <VynText size="xxs" fontStyle="semiBold">
              {months[selected].title}
            </VynText>
            {months.length > 1 && <Icon name="keyboard-arrow-down" size={18} />}
          </Touchable>
        </SectionTitle>
        <PointsSummary key={selected} summary={data} hasFailed={hasFailed} onRetry={load} />
        {fiveX && !fiveX.eligible5x && <FiveXProgress missing={fiveX.moreCategoriesToTransact} />}
        <BonusStatus />
        {hasPass && (
          <OffersBanner
            title="VorEdov"
            text="See your membership pass"
            icon="star"
            ground="green"
            onPress={pass.open}
          />
        )}
        <FestivalBanner navigation={navigation} />
        <NetworkOffers navigation={navigation} />
        {mayInvite && (
          <OffersBanner
            title="Invite your friends"
            text="Earn points when a friend gets a Quorvel card"
            icon="group"
            ground="blue"
            onPress={() => setSheet('referral')}
          />
        )}
        <BannerComponent screenName="Rewards" navigation={navigation} />
      </ScrollView>
      <MonthSheet
        isVisible={sheet === 'months'}
        close={closeSheet}
        months={months}
        selected={selected}
        onChoose={(place) => {
          // `load` gets `place` as an argument, because `selected` still holds the previous month
          // here.
          setSelected(place);
          load(place);
        }}
      />
      <IntroModal {...pass.sheet} />
      <ReferralDrawer isVisible={sheet === 'referral'} close={closeSheet} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.l, paddingBottom: DIMENSIONS.SPACING.xl },
  month: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderRadius: 16,
    backgroundColor: THEME.bg_white,
  },
});
