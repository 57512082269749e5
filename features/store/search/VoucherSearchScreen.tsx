/*
 * Searches gift cards and lists the matches, with top brands and trending cards below them. A
 * search starts in two ways: typing waits for a pause, while a pressed brand or a key from the
 * route searches at once. Both end in `look`, which logs the search and passes the text to the
 * search hook. The hook's state then decides what stands above the list: a loader, an error with a
 * retry, a note that nothing was found, or the number of results.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDebouncedCallback } from '../../../core/helpers/useDebouncedCallback';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useReturnToScreen } from '../../../core/navigation/useReturnToScreen';
import { openGiftCard } from '../../../shared/store/giftCards/openGiftCard';
import type { StoreItem } from '../../../shared/store/products/StoreItem';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { InfoNoteContainer, LOGO_TYPES } from '../../../ui/boxes/InfoNoteContainer';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { SearchField } from '../../../ui/forms/SearchField';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { EmptyListIllustration } from '../../../ui/placeholders/EmptyListIllustration';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynList } from '../../../ui/VynList';
import { VynText } from '../../../ui/VynText';
import { TICKET_ROW, TicketRow } from '../giftCards/TicketRow';
import { TrendingVouchers } from '../giftCards/TrendingVouchers';
import { TopBrands } from '../tab/TopBrands';
import { useVynStoreSearch } from './useVynStoreSearch';

const pageName = 'SearchScreen';
/**
 * Typing restarts this delay, so "toys" typed quickly leads to one search after a second instead
 * of one for each letter.
 */
const DEBOUNCE_MS = 1000;
const MOST_TRENDING = 5;

export default function VoucherSearchScreen() {
  const navigation = useNavigation();
  // The empty default treats a missing key like an empty one: the field gets the focus and no
  // search starts.
  const { searchedKey = '', returnScreen } = useParams('VynStoreSearch') ?? {};
  const goBack = useReturnToScreen(returnScreen, 'Store');
  // The param is only the initial value here. If another link changes it while the screen is open,
  // the effect below updates the field through `lookAtOnce`.
  const [typed, setTyped] = useState(searchedKey);
  const { search, searchForItems } = useVynStoreSearch();
  // Takes the text as an argument, because `typed` still holds the old text in the render in which
  // `lookAtOnce` sets a new one.
  const look = (key: string) => {
    VynStoreEvent.logAction({ action: 'SearchVoucher', pageName, searchedKey: key });
    void searchForItems(key);
  };
  const { wait, cancel } = useDebouncedCallback(DEBOUNCE_MS, () => look(typed));
  useEffect(() => VynStoreEvent.logScreen({ pageName }), []);

  // Searches without the debounce delay, because the customer has pressed a brand instead of typing.
  const lookAtOnce = useStableCallback((key: string) => {
    // Drops the search that waits for a pause in typing. Otherwise it could still start after this
    // one and replace the brand's results.
    cancel();
    setTyped(key);
    look(key);
  });
  // Runs for the first key and again when the route brings a different one. `lookAtOnce` has to
  // keep its identity between renders; a new function each time would repeat the search after
  // every render.
  useEffect(() => {
    if (searchedKey) lookAtOnce(searchedKey);
  }, [searchedKey, lookAtOnce]);

  // Keeps the same function between renders, so the rows don't get a new `onPress` whenever the
  // customer types a letter.
  const open = useStableCallback((item: StoreItem) =>
    openGiftCard(navigation, item, 'SearchedProductClicked', pageName),
  );
  // Only a finished search has items, so the earlier results disappear as soon as a new search is
  // loading or has failed.
  const items = search.is === 'done' ? search.items : [];
  // Before the first search, the list's header is empty and only the footer shows. A text that is
  // too short counts as finished without results, so it shows the "No results" note. "Try again"
  // searches for the text that is in the field now, which may differ from the one that failed.
  // Taps are "handled" so that a row reacts to the first tap while the keyboard is open.
  return (
    <ScreenWithHeader navigation={navigation} title="Search" onBackPress={goBack}>
      <SearchField
        label="Search"
        value={typed}
        autoFocus={!searchedKey}
        onChangeText={(text) => {
          setTyped(text);
          wait();
        }}
      />
      <VynList<StoreItem>
        data={items}
        keyExtractor={({ itemNo }) => itemNo}
        rowHeight={TICKET_ROW}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        renderItem={({ item }) => <TicketRow item={item} onPress={open} />}
        ListHeaderComponent={
          <View style={styles.head}>
            {search.is === 'loading' && <ListLoader noOfLoader={2} />}
            {search.is === 'failed' && (
              <InfoNoteContainer
                header="Search isn’t working right now"
                text="Please check your internet connection and try again."
              >
                <UnderlineButton text="Try again" onPress={() => look(typed)} />
              </InfoNoteContainer>
            )}
            {search.is === 'done' && items.length === 0 && (
              <InfoNoteContainer
                header={`No results for ${typed} right now`}
                text="Meanwhile, check out our top selling gift cards!"
                logoType={LOGO_TYPES.logo}
                logoData={{ logo: () => <EmptyListIllustration size={65} /> }}
                style={{ containerWidth: SCREEN_WIDTH * 0.9 }}
              />
            )}
            {items.length > 0 && (
              <View style={styles.count}>
                <VynText size="s" fontStyle="bold" accessibilityRole="header">
                  Search Result
                </VynText>
                <VynText size="xs" fontStyle="semiBold" color="inactive">
                  {`${items.length} ${items.length === 1 ? 'Coupon' : 'Coupons'}`}
                </VynText>
              </View>
            )}
          </View>
        }
        ListFooterComponent={
          <View style={styles.footer}>
            <TopBrands onPress={lookAtOnce} />
            <TrendingVouchers most={MOST_TRENDING} pageName={pageName} />
          </View>
        }
      />
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  head: { gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.r },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
  },
  footer: { gap: DIMENSIONS.SPACING.l, paddingBottom: DIMENSIONS.SPACING.xl },
});
