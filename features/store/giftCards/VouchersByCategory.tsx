/*
 * Lists the gift cards of one category page by page, below a strip of categories for switching.
 * `selected` drives the page: it starts from the route's parameter, and a change opens that
 * category in the shared `voucherPages`. The rows are shown only if their `question` equals
 * `selected`, so gift cards of another category don't appear under the wrong heading.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useReturnToScreen } from '../../../core/navigation/useReturnToScreen';
import { openGiftCard } from '../../../shared/store/giftCards/openGiftCard';
import type { StoreItem } from '../../../shared/store/products/StoreItem';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { PagedList } from '../../../ui/PagedList';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { Categories } from './Categories';
import { ALL_CATEGORIES } from './getVouchers';
import { TICKET_ROW, TicketRow } from './TicketRow';
import { voucherPages } from './voucherPages';

const pageName = 'VouchersByCategory';

export default function VouchersByCategory() {
  const navigation = useNavigation();
  // The page can be opened without parameters and then shows all the gift cards.
  const { category = ALL_CATEGORIES, returnScreen } = useParams('VynStoreVouchers') ?? {};
  const goBack = useReturnToScreen(returnScreen, 'Store');
  // Pressing a category changes only this state and leaves the route's parameter as it was.
  const [selected, setSelected] = useState(category);
  // A link may change the `category` parameter while this page is open.
  useEffect(() => setSelected(category), [category]);
  // Effects run after rendering, so `pages` may still belong to the previous category when
  // `selected` has just changed. The comparison with `question` below covers that moment. `void`
  // drops the result, because React would take a returned value for a cleanup function.
  useEffect(() => void voucherPages.open(selected), [selected]);
  useFocusEffect(() => VynStoreEvent.logScreen({ pageName }));
  const pages = voucherPages.useData();
  // Stays the same function between renders, which lets `TicketRow` skip rendering when only the
  // selection changes.
  const open = useStableCallback((item: StoreItem) =>
    openGiftCard(navigation, item, 'CategoryProductClicked', pageName),
  );

  return (
    <ScreenWithHeader navigation={navigation} title="Gift Cards" onBackPress={goBack}>
      <PagedList<StoreItem>
        // Hides the gift cards of the previous category while the selected category is loading.
        pages={pages.question === selected ? pages : { ...pages, rows: undefined, hasFailed: false }}
        fetchNextPage={voucherPages.fetchNextPage}
        what="the gift cards"
        idOf={({ itemNo }) => itemNo}
        rowHeight={TICKET_ROW}
        renderItem={({ item }) => <TicketRow item={item} onPress={open} />}
        header={
          <View style={styles.head}>
            <Categories selected={selected} onCategoryPress={setSelected} />
          </View>
        }
        none={<ListError />}
      />
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({ head: { paddingVertical: DIMENSIONS.SPACING.l } });
