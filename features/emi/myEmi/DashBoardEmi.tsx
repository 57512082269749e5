/*
 * Builds the "My EMI" page as one list: the header holds the summary, the convertible transactions
 * and the loading or error state of the EMIs, the rows are the EMIs, and the footer is a banner.
 * On mount the page marks its queries as outdated, and on focus `refreshMyEmi` loads what is
 * needed; the sections then read those shared queries with `useData`. Local flags open the charges
 * and the introduction, while `EmiState` remembers outside the component that the introduction has
 * already opened by itself.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useIsMainHolder } from '../../../core/session/cardHolder';
import { BannerComponent } from '../../../shared/banners/BannerComponent';
import { BalanceEmiDrawer } from '../../../shared/emi/bill/BalanceEmiDrawer';
import { emiCharges } from '../../../shared/emi/emiCharges';
import { isOngoing } from '../../../shared/emi/emiStatus';
import { emis } from '../../../shared/emi/emis';
import { StoriesModal } from '../../../shared/home/prompts/StoriesModal';
import { ItemSeparator } from '../../../ui/ItemSeparator';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { ListError } from '../../../ui/placeholders/ListError';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { Screen } from '../../../ui/Screen';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BalanceEmi } from '../bill/BalanceEmi';
import { ChargesDrawerDataView } from '../costs/ChargesDrawerDataView';
import { EmiDashBoardTopSection } from './EmiDashBoardTopSection';
import { EmiSingleView } from './EmiSingleView';
import { EmiState } from './EmiState';
import { invalidateMyEmi, refreshMyEmi } from './refreshMyEmi';

/** Shows the customer's EMIs, the transactions that can be converted, and the charges. */
export default function DashBoardEmi() {
  const navigation = useNavigation();
  const { data, hasFailed, isLoading } = emis.useData();
  // False for customers with an add-on card, because their bill belongs to the main card holder.
  const owesBill = useIsMainHolder();
  // Tells a pull from the first load. `isLoading` is true in both cases, but the first load
  // already has its placeholder tiles, so `Screen` is only told to show loading after a pull.
  const [isPulled, setIsPulled] = useState(false);
  const [showEmiChargesDrawer, setShowEmiChargesDrawer] = useState(false);
  const [showEmiStory, setShowEmiStory] = useState(false);
  // Reloads all data when the page opens. When the customer returns from another page, only reloads outdated data.
  useEffect(invalidateMyEmi, []);
  // Keep this after the effect above: React runs the effects of a component in the order they are
  // declared, and the queries must be outdated before the first refresh looks at them.
  useFocusEffect(refreshMyEmi);

  // While `data` is undefined this is false, so EMIs that are still loading or failed to load
  // don't count as "no EMIs" and don't open the introduction.
  const hasNone = data?.length === 0;
  useEffect(() => {
    // The flag lives outside the component, so opening the page again doesn't show the
    // introduction again. The "How EMIs work" link sets the local state directly and therefore
    // works at any time.
    if (!hasNone || EmiState.emiStoryShown) return;
    EmiState.emiStoryShown = true;
    setShowEmiStory(true);
  }, [hasNone]);

  // Invalidates before refreshing, because otherwise data that still counts as current would not
  // be loaded again. It then waits for the EMIs alone; the other sections show their own loading
  // state.
  const onRefresh = async () => {
    setIsPulled(true);
    invalidateMyEmi();
    refreshMyEmi();
    await emis.fetchIfNeeded();
    setIsPulled(false);
  };

  // Puts ongoing EMIs first and keeps the given order within both groups, because `filter`
  // preserves order. For example, ongoing A, closed B, ongoing C become A, C, B.
  const running = data?.filter(({ status }) => isOngoing(status)) ?? [];
  const closed = data?.filter(({ status }) => !isOngoing(status)) ?? [];
  // Without EMIs the list has no rows, and the header shows the placeholder, the error or the hint
  // instead. If there are EMIs, `QueryContent` gets an empty `View`, since the rows are drawn
  // outside it. An EMI with an empty `loanReferenceNumStr` uses its index as key, so that two of
  // them don't share one.
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
      isLoading={isPulled && isLoading}
    >
      <FlatList
        data={[...running, ...closed]}
        keyExtractor={({ loanReferenceNumStr }, index) => loanReferenceNumStr || String(index)}
        renderItem={({ item }) => <EmiSingleView singleEmiData={item} />}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          <>
            <EmiDashBoardTopSection
              navigation={navigation}
              showHideChargesDrawer={() => setShowEmiChargesDrawer(true)}
              showHideStory={() => setShowEmiStory(true)}
            >
              {owesBill && <BalanceEmi navigation={navigation} />}
            </EmiDashBoardTopSection>
            <VynText
              size="m"
              fontStyle="bold"
              textAlign="left"
              accessibilityRole="header"
              style={styles.title}
            >
              Your EMIs
            </VynText>
            <QueryContent
              what="your EMIs"
              hasFailed={hasFailed}
              onRetry={emis.fetchIfNeeded}
              placeholder={<Loading />}
            >
              {data && (hasNone ? <NoEmis /> : <View />)}
            </QueryContent>
          </>
        }
        ListFooterComponent={<BannerComponent screenName="DashBoardEmi" navigation={navigation} />}
        ListFooterComponentStyle={styles.banners}
        refreshControl={<PullToRefresh onRefresh={() => void onRefresh()} title="Refreshing" />}
        initialNumToRender={6}
        windowSize={7}
        contentContainerStyle={styles.list}
      />
      <BalanceEmiDrawer navigation={navigation} />
      <ChargesDrawer isVisible={showEmiChargesDrawer} close={() => setShowEmiChargesDrawer(false)} />
      <StoriesModal
        isVisible={showEmiStory}
        calledFrom="emi"
        onFinish={() => setShowEmiStory(false)}
        onBackButton={() => setShowEmiStory(false)}
      />
    </Screen>
  );
}

/**
 * Defined outside the page so that its identity stays the same; a function created during
 * rendering would make React remount the separators each time.
 */
const Gap = () => <ItemSeparator height={DIMENSIONS.SPACING.sm} />;

/**
 * The container carries one label for screen readers, so the tiles need none of their own.
 */
const Loading = () => (
  <View role="status" aria-busy accessibilityLabel="Loading your EMIs" style={styles.loading}>
    {[0, 1, 2].map((tile) => (
      <Skeleton key={tile} style={styles.loadingTile} />
    ))}
  </View>
);

const NoEmis = () => (
  <ListError
    header="You have no EMIs yet."
    description="You can convert large purchases to EMIs and pay monthly."
  />
);

/**
 * Depends on the same first `installment` entry as the link that opens it, so without a plan both
 * are absent and `ChargesDrawerDataView` never receives an undefined plan.
 */
function ChargesDrawer({ isVisible, close }: { isVisible: boolean; close: () => void }) {
  const plan = emiCharges.useData(({ data }) => data?.installment[0]);
  if (!plan) return null;
  return (
    <Drawer isVisible={isVisible} closeModal={close} propagateSwipe label="EMI Charges">
      <DrawerMarker />
      <ChargesDrawerDataView planData={plan} showHideChargesDrawer={close} />
    </Drawer>
  );
}

/**
 * The margin of `title` is half of what `CONTAINER_WIDTH` leaves of the screen, which lines the
 * heading up with the centred tiles.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: DIMENSIONS.SPACING.xl },
  title: {
    marginHorizontal: (SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2,
    marginTop: DIMENSIONS.SPACING.m,
    marginBottom: DIMENSIONS.SPACING.sm,
  },
  banners: { marginTop: DIMENSIONS.SPACING.l },
  loading: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  loadingTile: { width: DIMENSIONS.CONTAINER_WIDTH, height: 105, borderRadius: PANEL_STYLE.borderRadius },
});
