/*
 * Draws a map page whose content comes mostly from the shared nearby store. The pager at the
 * bottom reports an index, the index selects a brand, and that brand's pins go to the map as
 * props. The pins of other stores take another path: a change of `coordinates` starts
 * `getStoreMapPins`, which writes them to the shared store, where `VynMap` reads them. If location
 * access has a problem and no place is selected, `LocationAccessView` takes the place of the pager
 * and the list button. Pressing a marker opens the details page with ids only.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { Chip } from '../../../ui/forms/Chip';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { useShopChoice } from '../brands/useShopChoice';
import { ActiveOfferHeader } from '../offer/ActiveOfferHeader';
import { EarnedReward } from '../offer/EarnedReward';
import { CurrentLocation } from '../search/CurrentLocation';
import { LocationAccessView } from '../search/LocationAccessView';
import { StoreSearchBar } from '../search/StoreSearchBar';
import { searchFailed } from '../search/searchFailed';
import { useShopsAround } from '../search/useShopsAround';
import { ViewButton } from '../search/ViewButton';
import { BrandPager } from './BrandPager';
import { FilterRadiusModal } from './FilterRadiusModal';
import { getStoreMapPins } from './getStoreMapPins';
import { VynMap } from './VynMap';

const pageName = 'MapviewStore';

/**
 * Map of nearby stores. The customer swipes through a row of brands at the bottom, and the map shows the stores of the
 * current brand.
 */
export default function MapviewStore() {
  const navigation = useNavigation();
  const isAboveList = useParams('MapviewStore')?.isAboveList;
  const access = useShopsAround(false);
  const { selectedCoordinates, coordinates, brandsList, hasFailed, radius } = useOfferAroundYouStore();
  const { openBrand, sheet } = useShopChoice();
  const [shown, setShown] = useState(0);
  const [isFiltering, setIsFiltering] = useState(false);
  const { bottom } = useInsets();
  // The index is limited to the list, because `shown` can outlast a longer list: with `shown` 4
  // and three brands, the last brand (index 2) is used. For an empty list the index is -1, so
  // `brand` is undefined and the map gets `noPins`.
  const brand = brandsList?.[Math.min(shown, brandsList.length - 1)];

  useEffect(() => EventLogger.pageEvent({ pageName }), []);
  useEffect(() => {
    // Takes no arguments, because it reads the coordinates, radius and categories from the store
    // when it is called. The effect compares `coordinates` by identity, so a new object with the
    // same numbers fetches the pins again.
    if (coordinates) getStoreMapPins();
  }, [coordinates]);

  // The map also shows stores outside the current brand, so the pressed id may not belong to
  // `brand`. If the brand has stores a and b, pressing b passes both ids, while pressing c passes
  // only c. Without a brand, only the pressed id is passed.
  const openMarker = (storeUuid: string) => {
    EventLogger.actionEvent({ action: 'Store_Marker_Pressed', pageName, selectedStoreUuid: storeUuid });
    useOfferAroundYouStore.setState({ selectedStoreUuid: storeUuid });
    // The next page shows all stores of the selected brand. If the customer has pressed a store of another brand, the
    // next page only shows this store.
    const storeUuids = brand?.storeUuids.includes(storeUuid) ? brand.storeUuids : [storeUuid];
    navigation.navigate('AroundYouOfferDetails', { storeUuid, storeUuids });
  };
  // If the list lies directly below this page, going back avoids opening it a second time.
  // Otherwise the list replaces the map, so that the map doesn't stay in the history below it.
  // Missing params count as "not above the list".
  const openList = () => (isAboveList ? navigation.goBack() : navigation.replace('AroundYou'));
  // An access problem alone doesn't hide the map: once a place is selected, stores can be shown
  // around it without the phone's location.
  const hasNoPlace = access.problem !== null && !selectedCoordinates;
  return (
    <Screen navigation={navigation} isError={hasFailed} errorConfig={searchFailed}>
      {selectedCoordinates && (
        <VynMap
          userPosition={selectedCoordinates}
          markersList={brand?.storePinDetails ?? noPins}
          markerPressAction={openMarker}
        />
      )}
      <View style={styles.head} pointerEvents="box-none">
        <ActiveOfferHeader />
        <View style={styles.bars} pointerEvents="box-none">
          <CurrentLocation />
          <StoreSearchBar />
          {coordinates && (
            <View style={styles.filter}>
              <Chip role="button" title={`Stores within ${radius} KM`} onPress={() => setIsFiltering(true)} />
            </View>
          )}
          {hasNoPlace && (
            <View style={styles.filter}>
              <Chip role="button" title="List" onPress={openList} />
            </View>
          )}
        </View>
      </View>
      {hasNoPlace ? (
        <LocationAccessView {...access} />
      ) : (
        <>
          <ViewButton icon="menu" text="List" bottom={220 + bottom} pressAction={openList} />
          <View style={[styles.footer, { paddingBottom: bottom }]}>
            <BrandPager brands={brandsList} onShow={setShown} onOpen={openBrand} />
          </View>
        </>
      )}
      {sheet}
      <FilterRadiusModal isVisible={isFiltering} close={() => setIsFiltering(false)} />
      <EarnedReward pageName={pageName} />
    </Screen>
  );
}

/** Defined outside the component, because a new empty list for each render would make the map move. */
const noPins: readonly [] = [];

/**
 * The footer is positioned absolutely, so it lies over the map instead of taking space from it.
 * `flex-start` in `filter` keeps a chip as wide as its text.
 */
const styles = StyleSheet.create({
  head: { width: SCREEN_WIDTH },
  bars: { paddingTop: DIMENSIONS.SPACING.r },
  filter: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', alignItems: 'flex-start' },
  footer: { position: 'absolute', bottom: 0, width: SCREEN_WIDTH },
});
