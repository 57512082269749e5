/*
 * Lays out stores as a column of equally high cards in a `VynList`, and shows the caller's `empty`
 * element if there are none.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { Shop } from '../../../shared/nearby/Shop';
import { STORE_CARD_HEIGHT, StoreCard } from '../../../shared/nearby/stores/StoreCard';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynList } from '../../../ui/VynList';

interface StoreColumnProps {
  /**
   * May contain a `storeUuid` twice: the index is part of the row key, so "0 cafe-1" and "1
   * cafe-1" stay distinct.
   */
  stores: readonly Shop[];
  onLikeChange?: () => void;
  empty: ReactElement;
}

/**
 * Used both as the margin below a card and in `rowHeight`, which must agree. With a margin of 24
 * and 20 in `rowHeight`, the tenth row would be 9 × 4 = 36 away from its computed position.
 */
const GAP = 20;

export function StoreColumn({ stores, onLikeChange, empty }: StoreColumnProps) {
  const navigation = useNavigation();
  return (
    <VynList
      data={stores}
      rowHeight={STORE_CARD_HEIGHT + GAP}
      keyExtractor={({ storeUuid }, index) => `${index} ${storeUuid}`}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <StoreCard data={item} navigation={navigation} onLikeChange={onLikeChange} />
        </View>
      )}
      initialNumToRender={20}
      maxToRenderPerBatch={20}
      updateCellsBatchingPeriod={10}
      windowSize={10}
      removeClippedSubviews
      ListEmptyComponent={empty}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: DIMENSIONS.SPACING.l },
  row: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', marginBottom: GAP },
});
