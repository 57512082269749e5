/*
 * Shows the trending gift cards in a simple column, with a button that opens the full list. The
 * cards come from the shared `trendingGiftCards` and are requested again when the screen gets
 * focus, while those already loaded stay visible. Pressing a card calls `openGiftCard` with the
 * event and page name for analytics.
 */
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { openGiftCard } from '../../../shared/store/giftCards/openGiftCard';
import { trendingGiftCards } from '../../../shared/store/giftCards/trendingGiftCards';
import type { StoreItem } from '../../../shared/store/products/StoreItem';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { TicketRow } from './TicketRow';

interface TrendingVouchersProps {
  /** Maximum number of gift cards to show. */
  most?: number;
  /** Page name for analytics. Defaults to the name of the route. */
  pageName?: string;
}

/**
 * Without `most`, `slice(0, undefined)` keeps all the gift cards. If there are fewer than `most`,
 * all of them are shown too.
 */
export function TrendingVouchers({ most, pageName }: TrendingVouchersProps) {
  const navigation = useNavigation();
  const { data, hasFailed } = trendingGiftCards.useData();
  // The order matters: the earlier data is marked as outdated first, and only then requested
  // again.
  useFocusEffect(() => {
    trendingGiftCards.invalidate();
    void trendingGiftCards.fetchIfNeeded();
  });
  // One stable function serves all the rows, so the memoised `TicketRow` needn't render again
  // whenever this section does.
  const open = useStableCallback((item: StoreItem) =>
    openGiftCard(navigation, item, 'TrendingProductClicked', pageName),
  );
  return (
    <View style={styles.section}>
      <SectionTitle title="Trending Gift Cards" />
      <QueryContent
        what="the trending gift cards"
        // Gift cards from an earlier request stay visible if refetching fails.
        hasFailed={hasFailed && !data}
        onRetry={trendingGiftCards.fetchIfNeeded}
        placeholder={<ListLoader />}
      >
        {data && (
          <View>
            {data.slice(0, most).map((item) => (
              <TicketRow key={item.itemNo} item={item} onPress={open} />
            ))}
          </View>
        )}
      </QueryContent>
      <VynButton
        text="View All"
        {...tinted}
        onPress={() => navigation.navigate('VynStoreVouchers', { category: 'all' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: DIMENSIONS.SPACING.r } });
