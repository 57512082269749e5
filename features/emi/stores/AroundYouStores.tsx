/*
 * Finds the customer, searches for stores around them and shows the results as a row of cards.
 * `useLocationAccess` passes each place it finds to `search`, and `useNearbyStores` supplies the
 * stores, the radius and the failure flag. The filter list, the radius dialog and the retry button
 * call the same `search`. A location problem replaces the results with an explanation and a
 * button, while the filters stay visible.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { accessTexts } from '../../../shared/nearby/accessTexts';
import type { Shop } from '../../../shared/nearby/Shop';
import { logStorePress } from '../../../shared/nearby/stores/logStoreEvent';
import { STORE_CARD_HEIGHT, StoreCard } from '../../../shared/nearby/stores/StoreCard';
import { useLocationAccess } from '../../../shared/nearby/useLocationAccess';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { PreciseLocationNote } from '../../../ui/PreciseLocationNote';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { FilterList } from './FilterList';
import { FilterStoresModal } from './FilterStoresModal';
import { useNearbyStores } from './useNearbyStores';

const pageName = 'AroundYouStores';

/** Shows nearby stores with offers as a section of another page. */
export function AroundYouStores({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const { radius, stores, hasFailed, search } = useNearbyStores();
  // The search starts from this callback, so opening the page needs no separate call: `look` finds
  // the place, and the place starts the search.
  const access = useLocationAccess((place) => void search(place));
  const [isFiltering, setIsFiltering] = useState(false);
  const { look, problem } = access;
  // `void` keeps the effect from returning the result of `look`, since React accepts only a
  // cleanup function there. The effect runs again if `look` changes, so `look` must keep its
  // identity between renders.
  useEffect(() => void look(), [look]);

  // Handles the one button of the access panel, whose meaning depends on the problem. A timeout
  // repeats the lookup under the label "Retry"; the other problems show "Grant Access".
  const grantAccess = () => {
    logStorePress(pageName, 'HandlePermissionRetry');
    // If the customer has refused access once ("denied"), `look` shows the system's permission dialog again. After a
    // second refusal, only `grantAccess` helps, because it opens the phone's settings.
    if (problem === 'denied' || problem === 'timeout') look();
    else access.grantAccess();
  };
  // A problem takes precedence over stores that are already loaded. Applying a radius passes
  // undefined as the place and only changes the distance.
  return (
    <View style={styles.column}>
      <View style={styles.head}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Stores Near You
        </VynText>
        <Touchable label="Filter stores" onPress={() => setIsFiltering(true)} style={styles.filter}>
          <Icon name="tune" color={THEME.text_blue} />
        </Touchable>
      </View>
      <FilterList onChange={search} />
      {problem ? (
        <View style={styles.access}>
          <VynText size="xxs">{accessTexts[problem]}</VynText>
          <PreciseLocationNote />
          <VynButton
            text={problem === 'timeout' ? 'Retry' : 'Grant Access'}
            type={
              access.isOpeningSettings || access.isLooking ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE
            }
            width={VynButtonWidthSize.MEDIUM}
            onPress={grantAccess}
          />
        </View>
      ) : (
        <QueryContent
          what="the stores near you"
          hasFailed={hasFailed}
          onRetry={search}
          placeholder={<Skeleton style={styles.loading} />}
        >
          {stores && <Stores stores={stores} navigation={navigation} />}
        </QueryContent>
      )}
      <FilterStoresModal
        isVisible={isFiltering}
        close={() => setIsFiltering(false)}
        radius={radius}
        onApply={(within) => search(undefined, within)}
      />
    </View>
  );
}

interface StoresProps {
  stores: readonly Shop[];
  navigation: Pick<AppNavigation, 'navigate'>;
}

/**
 * An empty array is truthy, so the caller also renders this component for a search without
 * results.
 */
function Stores({ stores, navigation }: StoresProps) {
  const viewAll = () => {
    logStorePress(pageName, 'ViewAllCardClick');
    navigation.navigate('EmiStoreList');
  };
  // Returns before the list, so an empty result shows no "View all stores" tile either.
  if (stores.length === 0)
    return <VynText color={THEME.text_body_main}>There are no stores with offers near you.</VynText>;
  // `getItemLayout` spares the list from measuring its cards. On a screen 400 wide, a card is 328
  // and takes up 340 with the gap, so the card at index 2 gets the offset 680. The card style and
  // the gap must keep using the same constants, or the list would calculate wrong positions.
  return (
    <FlatList
      horizontal
      data={stores}
      // The key contains the index, because a store with an active offer is listed twice.
      keyExtractor={({ storeUuid }, index) => `${index} ${storeUuid}`}
      renderItem={({ item }) => (
        <View style={styles.card}>
          <StoreCard data={item} navigation={navigation} />
        </View>
      )}
      getItemLayout={(_, index) => ({ index, length: CARD_WIDTH + GAP, offset: (CARD_WIDTH + GAP) * index })}
      initialNumToRender={3}
      maxToRenderPerBatch={4}
      windowSize={5}
      ListFooterComponent={
        <Touchable onPress={viewAll} style={[styles.card, styles.all]}>
          <VynText fontStyle="bold" color="primary">
            View all stores
          </VynText>
          <Icon name="arrow-forward" color={THEME.text_blue} />
        </Touchable>
      }
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.cards}
    />
  );
}

/**
 * These constants stand below the components that use them, which works because they are read only
 * during rendering, after the module has loaded. At 82% of the screen's width, a card leaves part
 * of its neighbour visible, which hints that the row scrolls.
 */
const CARD_WIDTH = SCREEN_WIDTH * 0.82;
const GAP = 12;
/**
 * The margin on each side of the usual container: a container of 360 on a screen of 400 gives 20.
 */
const SIDE = (SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2;
/**
 * The column spans the whole screen so that cards can scroll to its edges. The header and the row
 * of cards add `SIDE` themselves to line up with the container.
 */
const styles = StyleSheet.create({
  column: {
    width: SCREEN_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SIDE,
  },
  filter: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, alignItems: 'flex-end', justifyContent: 'center' },
  access: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  loading: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: STORE_CARD_HEIGHT,
    alignSelf: 'center',
    borderRadius: 20,
  },
  // This padding leaves space for the shadows, which the list would otherwise cut off.
  cards: { gap: GAP, paddingHorizontal: SIDE, paddingVertical: 12 },
  card: { width: CARD_WIDTH },
  all: {
    height: STORE_CARD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
    ...PANEL_STYLE,
    backgroundColor: THEME.bg_blue_tint,
  },
});
