/*
 * Builds the tab as a single `FlatList`: the campaign sections form its header, and the offers
 * form its rows. The offers come from the `cardOffers` query and pass through `filterOffers` with
 * the filters from the `useOfferFilters` store, which `OffersArea` and `FilterSheet` change. The
 * header reports its own height and the position of the offers area. The first places the rows,
 * and the second is used to jump to the offers and to decide when the filter button appears.
 */
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { BannerComponent } from '../../../shared/banners/BannerComponent';
import { jackpotsIn, prizeCampaigns } from '../../../shared/rewards/exclusives/prizeCampaigns';
import { cardOffers } from '../../../shared/rewards/offers/offerQueries';
import { Touchable } from '../../../ui/buttons/Touchable';
import { ItemSeparator } from '../../../ui/ItemSeparator';
import { Icon } from '../../../ui/icons/Icon';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { MerchantOffers, OFFER_HEIGHT } from '../offers/MerchantOffers';
import { CampaignArea } from './CampaignArea';
import { FilterSheet } from './FilterSheet';
import { JackpotBanner } from './JackpotBanner';
import { NewlyReleased } from './NewlyReleased';
import { NoOffersFound } from './NoOffersFound';
import { OffersArea } from './OffersArea';
import { OffersBanner } from './OffersBanner';
import { OffersSection } from './OffersSection';
import { OlympicEntryPoint } from './OlympicEntryPoint';
import { categoriesOf, filterOffers } from './offerFilters';
import { PollsAndSurveys } from './PollsAndSurveys';
import { RecommendedOffers } from './RecommendedOffers';
import { TickingDeals } from './TickingDeals';
import { TopPicks } from './TopPicks';
import { useOfferFilters } from './useOfferFilters';
import { refreshOffers, useOffersTab } from './useOffersTab';

/**
 * Tab with all offers and campaigns. Each section loads its own data, so that a slow section doesn't delay the others.
 */
export default function OffersScreen() {
  const navigation = useNavigation();
  useOffersTab();
  const { data, hasFailed } = cardOffers.useData();
  // The empty array stands in until the query has data. `data` is still checked separately below,
  // to tell "not loaded yet" from "loaded, but empty".
  const offers = data ?? [];
  const campaigns = prizeCampaigns.useData();
  // This subscription renders the screen again when the filters change, which filters the rows
  // anew.
  const { categories, more } = useOfferFilters();
  const [isFiltering, setIsFiltering] = useState(false);
  const [isReached, setIsReached] = useState(false);
  const list = useRef<FlatList>(null);
  // A ref is enough, because only the press and scroll handlers read the position. `headerHeight`
  // is state instead, because the row positions depend on it and must be calculated again when it
  // changes.
  const areaTop = useRef(0);
  const [headerHeight, setHeaderHeight] = useState(0);

  const goToOffers = () => {
    // Set before the scroll starts, so that the flag is already in the store when the scroll
    // events of this jump reach `handleScroll`.
    useOfferFilters.setState({ isBannerClicked: true });
    list.current?.scrollToOffset({ offset: areaTop.current });
  };
  // Checks whether at least `MIN_VISIBLE_HEIGHT` of the content from the top of the offers area
  // downwards is within one screen height. With an area at 2000 and a screen height of 800, this
  // is true from an offset of 2000 - 800 + 250 = 1450. Setting `isReached` to the value it already
  // has doesn't change the screen, but the store is told on each scroll event.
  const follow = (offset: number) => {
    const isInView = offset >= areaTop.current - SCREEN_HEIGHT + MIN_VISIBLE_HEIGHT;
    setIsReached(isInView);
    useOfferFilters.getState().handleScroll(isInView);
  };

  // This is an element and not a component function. A function created here would be a new
  // component type on each render, so React would mount all sections again and they would lose
  // their state. The jackpot's placeholder is limited to the first load: once `campaigns.data`
  // exists, a refresh keeps the banner visible.
  const header = (
    <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)} style={styles.header}>
      <OlympicEntryPoint navigation={navigation} />
      <JackpotBanner
        navigation={navigation}
        isLoading={!campaigns.data && campaigns.isLoading}
        jackpotData={jackpotsIn(campaigns.data)}
      />
      <CampaignArea navigation={navigation} />
      <TopPicks navigation={navigation} />
      <RecommendedOffers navigation={navigation} />
      <TickingDeals navigation={navigation} />
      <NewlyReleased navigation={navigation} />
      <PollsAndSurveys navigation={navigation} />
      <OffersSection title="Offers around you">
        <OffersBanner
          title={'See offers\nAround you'}
          text="From Brands you love"
          icon="location-on"
          ground="blue"
          onPress={() => navigation.navigate('AroundYouCategorySelector')}
        />
      </OffersSection>
      {offers.length > 0 && (
        <OffersBanner
          title="Discover EMI Offers"
          text="on Popular Brands"
          icon="insert-chart"
          ground="green"
          onPress={goToOffers}
        />
      )}
      {/*
       * The banners load late and then move the content below them. They are below all campaigns and deals, because a
       * tap there can join a campaign.
       */}
      <BannerComponent screenName="Offers" navigation={navigation} />
      <View
        onLayout={({ nativeEvent }) => {
          // `y` is relative to the header, which starts at the top of the list's content, so it
          // can be used as a scroll offset. The layout event comes again when a section above
          // loads and moves this view, which keeps the position current.
          areaTop.current = nativeEvent.layout.y;
        }}
      >
        <QueryContent
          what="the offers"
          hasFailed={hasFailed}
          onRetry={cardOffers.fetchIfNeeded}
          placeholder={!data && <ListLoader />}
        >
          {offers.length > 0 && <OffersArea offers={offers} navigation={navigation} />}
        </QueryContent>
      </View>
    </View>
  );

  // "No Offers found" is reserved for filters that match nothing. If there are no offers at all,
  // the header's `QueryContent` handles loading and failure instead. The sheet gets its categories
  // from the unfiltered offers, so that a selected filter doesn't remove the other choices. The
  // number on the filter button adds up both kinds: two categories and EMI give "Filter (3)".
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
    >
      <FlatList
        ref={list}
        data={filterOffers(offers, { categories, more })}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <MerchantOffers data={item} navigation={navigation} type="offers" />}
        ItemSeparatorComponent={ItemSeparator}
        // Calculates the positions of the rows. The header's height is included, because `FlatList` leaves it out of
        // its own estimates.
        getItemLayout={(_, index) => ({ length: ROW, offset: headerHeight + ROW * index, index })}
        ListHeaderComponent={header}
        ListEmptyComponent={offers.length > 0 ? NoOffersFound : null}
        contentContainerStyle={styles.list}
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh title="Refreshing" onRefresh={refreshOffers} />}
        scrollEventThrottle={64}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
        initialNumToRender={4}
        maxToRenderPerBatch={12}
        windowSize={15}
      />
      {offers.length > 0 && isReached && (
        <Touchable label="Filter offers" onPress={() => setIsFiltering(true)} style={styles.filter}>
          <Icon name="filter-list" size={18} color={THEME.text_white} />
          <VynText size="xxs" fontStyle="semiBold" color="white">
            {categories.length + more.length > 0 ? `Filter (${categories.length + more.length})` : 'Filter'}
          </VynText>
        </Touchable>
      )}
      <FilterSheet
        isVisible={isFiltering}
        close={() => setIsFiltering(false)}
        categories={categoriesOf(offers)}
      />
    </Screen>
  );
}

/**
 * Distance from the top of one row to the top of the next. It must equal the real height of a card
 * plus its separator, or `getItemLayout` places the rows wrongly, and the error grows with the
 * index. With a header height of 2000, the row with index 3 starts at 2000 + 3 × `ROW`.
 */
const ROW = OFFER_HEIGHT + DIMENSIONS.SPACING.r;

/**
 * Minimum visible height of the list of offers, in density-independent pixels. The filter button is hidden if less of
 * the list is on the screen.
 */
const MIN_VISIBLE_HEIGHT = 250;
/**
 * The list's bottom padding leaves room for the filter button, which floats over the list, so that
 * the last offer can be scrolled clear of it. The button is 44 high and also has a margin below
 * it.
 */
const styles = StyleSheet.create({
  header: { gap: DIMENSIONS.SPACING.l, paddingVertical: DIMENSIONS.SPACING.r },
  list: { paddingBottom: 72 },
  filter: {
    position: 'absolute',
    right: DIMENSIONS.SPACING.r,
    bottom: DIMENSIONS.SPACING.r,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderRadius: 22,
    backgroundColor: THEME.bg_black,
  },
});
