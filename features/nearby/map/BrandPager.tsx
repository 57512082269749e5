import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { Brand } from '../../../shared/nearby/Brand';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { BrandCard } from '../brands/BrandCard';
import { NoShopsHere } from '../brands/NoShopsHere';
import { getNextBrands } from '../search/getSearchedQuery';

interface BrandPagerProps {
  brands: readonly Brand[] | null;
  /** Called with the index of the brand card that the customer has scrolled to. */
  onShow: (index: number) => void;
  onOpen: () => void;
}

const PAGE = SCREEN_WIDTH * 0.8;

/** Row of brand cards that the customer swipes through, one card at a time. */
export function BrandPager({ brands, onShow, onOpen }: BrandPagerProps) {
  const hasCards = Boolean(brands?.length);
  // Calls `onShow` for the first card when new brands have loaded, because there is no scroll event yet.
  useEffect(() => {
    if (hasCards) onShow(0);
  }, [hasCards, onShow]);

  if (!brands) return <Skeleton style={[styles.box, styles.loading]} />;
  if (brands.length === 0)
    return (
      <View style={styles.box}>
        <NoShopsHere />
      </View>
    );
  return (
    <FlatList
      horizontal
      data={brands}
      keyExtractor={({ storeUuids }) => storeUuids[0]}
      renderItem={({ item }) => (
        <View style={styles.page}>
          <BrandCard item={item} pageName="MapviewStore" onOpen={onOpen} />
        </View>
      )}
      getItemLayout={(_, index) => ({ index, length: PAGE, offset: PAGE * index })}
      snapToInterval={PAGE}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      // Don't set `scrollEventThrottle` here, because Android would drop the last scroll event. `onShow` needs this
      // event to find the brand that the customer has scrolled to.
      onScroll={({ nativeEvent }) => onShow(Math.round(nativeEvent.contentOffset.x / PAGE))}
      onEndReached={getNextBrands}
      style={styles.pager}
      contentContainerStyle={styles.pages}
    />
  );
}

const styles = StyleSheet.create({
  pager: { flexGrow: 0 },
  // If a card gets higher, all cards stay aligned at the bottom.
  pages: { alignItems: 'flex-end', paddingHorizontal: (SCREEN_WIDTH - PAGE) / 2, paddingVertical: 12 },
  page: { width: PAGE, paddingHorizontal: DIMENSIONS.SPACING.xs },
  box: {
    width: PAGE,
    alignSelf: 'center',
    paddingVertical: DIMENSIONS.SPACING.r,
    marginVertical: 12,
    ...PANEL_STYLE,
  },
  loading: { height: 82 },
});
