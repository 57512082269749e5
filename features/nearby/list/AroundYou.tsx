/*
 * Builds the page with the brand list from the shared store, which the search functions and the
 * cards update. If the location is unavailable and no place is selected, `LocationAccessView`
 * replaces the search bar and the list. Pressing a loaded card calls `openBrand`, which either
 * navigates to the brand's only store or fills `sheet`. Reaching the end of the list asks
 * `getNextBrands` for more.
 */
import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { Icon } from '../../../ui/icons/Icon';
import { FooterLoader } from '../../../ui/placeholders/FooterLoader';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { BrandCard } from '../brands/BrandCard';
import { NoShopsHere } from '../brands/NoShopsHere';
import { useShopChoice } from '../brands/useShopChoice';
import { ActiveOfferHeader } from '../offer/ActiveOfferHeader';
import { EarnedReward } from '../offer/EarnedReward';
import { CurrentLocation } from '../search/CurrentLocation';
import { getNextBrands } from '../search/getSearchedQuery';
import { LocationAccessView } from '../search/LocationAccessView';
import { StoreSearchBar } from '../search/StoreSearchBar';
import { searchFailed } from '../search/searchFailed';
import { useShopsAround } from '../search/useShopsAround';
import { ViewButton } from '../search/ViewButton';
import { StoreFilter } from './StoreFilter';

const pageName = 'AroundYou';

/** Lists brands that have offers in nearby stores, the nearest brand first. */
export default function AroundYou() {
  const navigation = useNavigation();
  const access = useShopsAround(true);
  // Without a selector, the page renders again whenever the store changes. The memoized
  // `BrandCard` limits the cost, as long as `item` and `openBrand` stay the same.
  const { selectedCoordinates, brandsList, isLoadingPage, hasFailed } = useOfferAroundYouStore();
  const { openBrand, sheet } = useShopChoice();
  // The search bar uses this to scroll to the top when the search changes, so that the customer
  // sees the first results. It's null while the list isn't rendered.
  const list = useRef<FlatList>(null);
  // An access problem alone doesn't block the page, because a selected place is enough for a
  // search. If there is no problem but also no place yet, this is false and the list shows its
  // placeholders while `brandsList` is null.
  const hasNoPlace = access.problem !== null && !selectedCoordinates;
  // Logs one page view for each mount, not for each render.
  useEffect(() => EventLogger.pageEvent({ pageName }), []);

  // `StoreFilter` is the header of the list, so it stays available when a category has no brands
  // and the customer can remove the filter. It's passed as a component, because an inline function
  // would be a new component type in each render and would lose its scroll position. The threshold
  // is a fraction of the visible height: if the list is 600 high, the next page is requested 90
  // before the end.
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Offers Near You"
      right={<Icon name="history" color={THEME.text_white} />}
      rightLabel="Activity History"
      onRightPress={() => navigation.navigate('AroundYouActivityHistory')}
      isError={hasFailed}
      errorConfig={searchFailed}
    >
      <ActiveOfferHeader />
      <View style={styles.head}>
        <CurrentLocation />
        {!hasNoPlace && (
          <StoreSearchBar onChange={() => list.current?.scrollToOffset({ offset: 0, animated: true })} />
        )}
      </View>
      {hasNoPlace ? (
        <LocationAccessView {...access} />
      ) : (
        <>
          <FlatList
            ref={list}
            data={brandsList ?? []}
            keyExtractor={({ storeUuids }) => storeUuids[0]}
            renderItem={({ item }) => (
              <View style={styles.brand}>
                <BrandCard item={item} onOpen={openBrand} />
              </View>
            )}
            ListHeaderComponent={StoreFilter}
            ListEmptyComponent={brandsList ? NoShopsHere : LoadingBrands}
            ListFooterComponent={
              <View style={styles.footer}>
                <FooterLoader refreshing={isLoadingPage} />
              </View>
            }
            onEndReached={getNextBrands}
            onEndReachedThreshold={0.15}
            bounces={false}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.list}
          />
          <ViewButton
            icon="location-on"
            text="Map"
            bottom={50}
            pressAction={() => navigation.navigate('MapviewStore', { isAboveList: true })}
          />
        </>
      )}
      {sheet}
      <EarnedReward pageName={pageName} />
    </ScreenWithHeader>
  );
}

/**
 * Shown while `brandsList` is null, in contrast to an empty array, which means that the search has
 * found nothing. The four rows and three gaps take 4 × 82 + 3 × 20 = 388 in height.
 */
const LoadingBrands = () => (
  <View role="status" aria-busy aria-label="Loading" style={styles.loading}>
    {[1, 2, 3, 4].map((row) => (
      <Skeleton key={row} style={styles.row} />
    ))}
  </View>
);

/**
 * The footer and the bottom padding leave 70 + 50 = 120 below the cards, which gives the floating
 * map button room at the end of the list.
 */
const styles = StyleSheet.create({
  head: { paddingTop: DIMENSIONS.SPACING.r },
  list: { gap: 20, paddingBottom: 50 },
  brand: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
  // The footer has a fixed height. If the loader changed the height, the list would reach its end again and load more
  // pages without scrolling.
  footer: { height: 70 },
  loading: { gap: 20, alignSelf: 'center' },
  row: { ...PANEL_STYLE, width: DIMENSIONS.CONTAINER_WIDTH, height: 82 },
});
