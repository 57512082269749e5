import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { openGiftCard } from '../../../shared/store/giftCards/openGiftCard';
import { trendingGiftCards } from '../../../shared/store/giftCards/trendingGiftCards';
import type { StoreItem } from '../../../shared/store/products/StoreItem';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { useNewest } from '../../../ui/forms/useNewest';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { Reading } from '../../../ui/placeholders/Reading';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { TicketRow } from './TicketRow';

interface TrendingVouchersProps {
  /** How many there are room for. */
  most?: number;
  /** What the events call the page that it stands on, if not by its route. */
  pageName?: string;
}

/** The gift cards that most people buy now, and the way to all. */
export function TrendingVouchers({ most, pageName }: TrendingVouchersProps) {
  const navigation = useNavigation();
  const { data, hasFailed } = trendingGiftCards.use();
  useFocusEffect(() => {
    trendingGiftCards.markOld();
    void trendingGiftCards.refresh();
  });
  const open = useNewest((item: StoreItem) =>
    openGiftCard(navigation, item, 'TrendingProductClicked', pageName),
  );
  return (
    <View style={styles.section}>
      <SectionTitle title="Trending Gift Cards" />
      <Reading
        what="the trending gift cards"
        // Those of before are still good.
        hasFailed={hasFailed && !data}
        onRetry={trendingGiftCards.refresh}
        placeholder={<ListLoader />}
      >
        {data && (
          <View>
            {data.slice(0, most).map((item) => (
              <TicketRow key={item.itemNo} item={item} onPress={open} />
            ))}
          </View>
        )}
      </Reading>
      <VynButton
        text="View All"
        {...tinted}
        onPress={() => navigation.navigate('VynStoreVouchers', { category: 'all' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: DIMENSIONS.SPACING.r } });
