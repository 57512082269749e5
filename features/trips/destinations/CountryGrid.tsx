/*
 * Lays out destinations in two columns and leaves the look of each card to the caller.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import type { Destination } from './Destination';

interface CountryGridProps<Item> {
  /**
   * While this is undefined, the list counts as empty and shows the replacement element as well.
   */
  data: readonly Item[] | undefined;
  renderCard: (item: Item) => ReactElement;
  header?: ReactElement;
  /** Shown instead of the cards if `data` is empty. */
  otherwise?: ReactElement;
}

/**
 * Items must extend Destination because the key uses the place's id. The index in front keeps keys
 * distinct if a destination occurs twice, such as 0 TH and 3 TH.
 */
export const CountryGrid = <Item extends Destination>({
  data,
  renderCard,
  header,
  otherwise,
}: CountryGridProps<Item>) => (
  <FlatList
    data={data}
    numColumns={2}
    keyExtractor={({ destination }, index) => `${index} ${destination.id}`}
    renderItem={({ item }) => renderCard(item)}
    bounces={false}
    showsVerticalScrollIndicator={false}
    columnWrapperStyle={styles.row}
    contentContainerStyle={styles.list}
    ListHeaderComponent={header}
    ListEmptyComponent={otherwise}
  />
);

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between' },
  list: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
});
