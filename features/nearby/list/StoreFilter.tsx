import { useEffect, useRef } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { VynCarousel } from '../../../shared/banners/carousel/VynCarousel';
import { emiStore } from '../../../shared/nearby/emiStore';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { getSearchedQuery } from '../search/getSearchedQuery';

/** Width of a category, including the gap to the next category. */
const STEP = 87;
const SCROLL_DELAY_MS = 500;

function choose(code: string): void {
  const { categoryCodes } = useOfferAroundYouStore.getState();
  const isChosen = code === categoryCodes;
  if (!isChosen)
    EventLogger.actionEvent({
      action: 'Category_Selected',
      pageName: 'AroundYou',
      selectedCategoryCode: code,
    });
  useOfferAroundYouStore.setState({ categoryCodes: isChosen ? null : code, brandsList: null });
  getSearchedQuery();
}

/**
 * Shows the store categories, which filter the list of brands. Pressing the selected category again removes the filter.
 */
export function StoreFilter() {
  const list = useRef<FlatList>(null);
  useEffect(() => {
    const { categoryCodes } = useOfferAroundYouStore.getState();
    const place = emiStore.findIndex(({ code }) => code === categoryCodes);
    if (place < 0) return;
    // Scrolls to the selected category after a delay, so that the customer sees the movement and notices that there are
    // more categories.
    const timer = setTimeout(
      () => list.current?.scrollToOffset({ offset: place * STEP, animated: true }),
      SCROLL_DELAY_MS,
    );
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.filter}>
      <VynText fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
        Explore by Categories
      </VynText>
      <VynCarousel
        cardType="AROUND_YOU_FILTER"
        data={emiStore}
        gap={5}
        showScrollIndicator={false}
        flatListRef={list}
        pressAction={choose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  filter: { gap: DIMENSIONS.SPACING.sm },
  title: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
});
