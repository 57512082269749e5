/*
 * Renders a two-column list of bank EMI offers that can be narrowed by category. The offers and
 * the EMI charges come from two shared queries, which the screen starts when it mounts and reads
 * through `useData`. The offers pass through `useOfferFilters`, whose `shown` list feeds the grid.
 * Its `marked` titles drive the chips in the drawer, and its `applied` titles drive the chips
 * above the grid. Marking a chip in the drawer therefore leaves the grid alone until the filters
 * are applied.
 */
import { useEffect, useState } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { emiCharges } from '../../../shared/emi/emiCharges';
import { bankEmiOffers } from '../../../shared/rewards/offers/offerQueries';
import { Button } from '../../../ui/buttons/Button';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { outlined } from '../../../ui/buttons/VynButton';
import { Chip } from '../../../ui/forms/Chip';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { ListError } from '../../../ui/placeholders/ListError';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { AroundYouStores } from './AroundYouStores';
import { Emi16PercentOffers } from './Emi16PercentOffers';
import { useOfferFilters } from './useOfferFilters';

/** Shows top stores with lower EMI charges. */
export default function SixteenPercentScreen() {
  const navigation = useNavigation();
  const { data: offers, isLoading, hasFailed } = bankEmiOffers.useData();
  const emiChargesData = emiCharges.useData(({ data }) => data);
  // Until the offers arrive, the hook works on an empty list, so there are no filters to choose
  // and nothing to show. The fallback lets the hook run on every render, as React requires.
  const filters = useOfferFilters(offers ?? []);
  // Holds only the visibility of the drawer. The marked titles live in `useOfferFilters`, so
  // closing the drawer without pressing a button keeps them marked for the next time it opens.
  const [showFiltersModal, setShowFiltersModal] = useState(false);
  // The empty dependency list starts both queries once per mount. They are independent of each
  // other, so offers can be on the screen before the charges are there.
  useEffect(() => {
    bankEmiOffers.fetchIfNeeded();
    emiCharges.fetchIfNeeded();
  }, []);

  // The loader replaces the list only while there are no offers and a request is running. Offers
  // that are already there stay visible during a refresh. If the first request fails, the list is
  // still rendered, because its header holds the error message and the retry.
  return (
    <ScreenWithHeader navigation={navigation} title="EMI at Top Stores">
      {!offers && isLoading ? (
        <VynLoader />
      ) : (
        <FlatList
          data={filters.shown}
          keyExtractor={({ offerId }, index) => `${offerId} ${index}`}
          renderItem={({ item }) => (
            <Emi16PercentOffers data={item} navigation={navigation} emiChargesData={emiChargesData} />
          )}
          numColumns={2}
          columnWrapperStyle={styles.pair}
          contentContainerStyle={styles.list}
          refreshControl={
            <PullToRefresh
              title="Refreshing"
              onRefresh={() => void bankEmiOffers.refetch().catch(() => {})}
            />
          }
          ListHeaderComponent={
            <>
              <AroundYouStores navigation={navigation} />
              <QueryContent
                what="the offers"
                hasFailed={hasFailed}
                onRetry={bankEmiOffers.fetchIfNeeded}
                placeholder={null}
              >
                {offers && <View />}
              </QueryContent>
              {offers && offers.length > 0 && (
                <ListHeader filters={filters} openFilters={() => setShowFiltersModal(true)} />
              )}
            </>
          }
          ListEmptyComponent={filters.applied.length > 0 ? NothingFound : null}
        />
      )}
      <Drawer
        isVisible={showFiltersModal}
        closeModal={() => setShowFiltersModal(false)}
        label="Apply filters"
      >
        <DrawerMarker />
        <View style={styles.sheet}>
          <VynText size="m" fontStyle="bold" accessibilityRole="header">
            Apply filters
          </VynText>
          <View style={styles.chips}>
            {filters.allFilters.map((title) => (
              <Chip
                key={title}
                title={title}
                isSelected={filters.marked.includes(title)}
                onPress={() => filters.mark(title)}
              />
            ))}
          </View>
          <Button
            text="Apply Filters"
            shadow={false}
            onPress={() => {
              // Copies the marked titles to the applied ones. An offer stays in the grid if it has
              // at least one of them: with "Phones" and "Travel" marked, a store that has only
              // "Travel" is still shown.
              filters.apply();
              setShowFiltersModal(false);
            }}
          />
          <UnderlineButton
            text="Clear Filters"
            onPress={() => {
              // Empties the marked and the applied titles together, so the full list is back
              // without a press on "Apply Filters".
              filters.clear();
              setShowFiltersModal(false);
            }}
          />
        </View>
      </Drawer>
    </ScreenWithHeader>
  );
}

interface ListHeaderProps {
  /**
   * Taken from the hook's return value, so the header's type follows each change to
   * `useOfferFilters`.
   */
  filters: ReturnType<typeof useOfferFilters>;
  openFilters: () => void;
}

/**
 * The strip shows `applied`, not `marked`, so its chips match what the grid is filtered by now.
 * Each press goes through `remove`, which takes effect at once, without the drawer.
 */
const ListHeader = ({ filters, openFilters }: ListHeaderProps) => (
  <View style={styles.header}>
    <View style={styles.heading}>
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        Top Stores
      </VynText>
      <Button
        text="Apply Filters"
        width="auto"
        height={40}
        {...outlined}
        shadow={false}
        onPress={openFilters}
      />
    </View>
    {filters.applied.length > 0 && (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {filters.applied.map((title) => (
          <Chip key={title} title={title} isSelected onPress={() => filters.remove(title)} />
        ))}
      </ScrollView>
    )}
  </View>
);

const NothingFound = () => (
  <ListError
    header="No Offers found"
    description="We are working hard to get offers in this category. Till then, explore offers in other categories."
  />
);

/**
 * The gap of `list` separates the rows, while `pair` pushes the two cards of a row to its edges.
 * The space between those cards is thus whatever their widths leave free.
 */
const styles = StyleSheet.create({
  list: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.m,
  },
  pair: { justifyContent: 'space-between' },
  header: { gap: DIMENSIONS.SPACING.sm },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  strip: { gap: DIMENSIONS.SPACING.s },
  sheet: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'stretch', gap: DIMENSIONS.SPACING.s },
});
