/*
 * Lets the customer put together a set of filters in a bottom sheet. `Choices` copies the applied
 * filters from the `useOfferFilters` store into local state, and the chips change only this copy.
 * "Apply Filters" hands the copy to the store, while "Clear Filters" ignores it and calls the
 * store's own handler. Both close the sheet afterwards, and `close` alone leaves the store as it
 * is.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, SCREEN_HEIGHT } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { FilterChip } from './FilterChip';
import { OFFERS_FILTER_DATA, type OfferFilters } from './offerFilters';
import { useOfferFilters } from './useOfferFilters';

interface FilterSheetProps {
  isVisible: boolean;
  close: () => void;
  categories: readonly string[];
}

/**
 * Bottom sheet with filters for the list of offers. The list doesn't change until the customer presses "Apply Filters".
 */
export const FilterSheet = ({ isVisible, close, categories }: FilterSheetProps) => (
  <Drawer isVisible={isVisible} closeModal={close} label="Filter offers" propagateSwipe>
    <DrawerMarker />
    <VynText size="m" fontStyle="bold" accessibilityRole="header">
      Filter offers
    </VynText>
    <Choices categories={categories} close={close} />
  </Drawer>
);

/**
 * Adds the title if it is missing and removes it otherwise. The result is a new array, because the
 * given one is held in state and must not be changed in place. With `['A', 'B']`, flipping `'A'`
 * gives `['B']`, and flipping `'C'` gives `['A', 'B', 'C']`.
 */
const flipped = <Title,>(titles: readonly Title[], title: Title): Title[] =>
  titles.includes(title) ? titles.filter((each) => each !== title) : [...titles, title];

function Choices({ categories, close }: Pick<FilterSheetProps, 'categories' | 'close'>) {
  // `getState()` reads the store without a subscription, so later changes in the store don't
  // disturb a choice in progress.
  const { handleApplyFilters, handleClearFilters, ...applied } = useOfferFilters.getState();
  // `applied` only counts on the first render after mounting. Later renders keep the customer's
  // own choice.
  const [chosen, setChosen] = useState<OfferFilters>(applied);
  // Wraps an action in a press handler, so that nothing runs during rendering. The action comes
  // first and the sheet closes after it.
  const end = (action: () => void) => () => {
    action();
    close();
  };
  return (
    <View style={styles.column}>
      <ScrollView style={styles.list}>
        <View style={styles.chips}>
          {categories.map((title) => (
            <FilterChip
              key={title}
              title={title}
              isSelected={chosen.categories.includes(title)}
              onPress={() => setChosen({ ...chosen, categories: flipped(chosen.categories, title) })}
            />
          ))}
        </View>
        <VynText size="xs" fontStyle="semiBold" textAlign="left" style={styles.more}>
          More
        </VynText>
        <View style={styles.chips}>
          {OFFERS_FILTER_DATA.moreOffers.map((title) => (
            <FilterChip
              key={title}
              title={title}
              isSelected={chosen.more.includes(title)}
              onPress={() => setChosen({ ...chosen, more: flipped(chosen.more, title) })}
            />
          ))}
        </View>
      </ScrollView>
      <VynButton text="Apply Filters" onPress={end(() => handleApplyFilters(chosen))} />
      <UnderlineButton text="Clear Filters" onPress={end(handleClearFilters)} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    marginTop: DIMENSIONS.SPACING.r,
  },
  list: { width: '100%', maxHeight: SCREEN_HEIGHT * 0.5 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: DIMENSIONS.SPACING.s },
  more: { marginTop: DIMENSIONS.SPACING.r, marginBottom: DIMENSIONS.SPACING.s },
});
