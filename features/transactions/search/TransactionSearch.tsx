import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListLoader, loaderTypes } from '../../../ui/placeholders/ListLoader';
import { TextInput } from '../../../ui/TextInput';
import { TopPage } from '../../../ui/TopPage';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynList } from '../../../ui/VynList';
import { DraggedRowSheets } from '../row/DraggedRowSheets';
import { LINE_HEIGHT } from '../row/TransactionLine';
import { TransactionView } from '../row/TransactionView';
import { useSearch } from './useSearch';

const pageName = 'TransactionSearch';
const GREY = '#B7B7B7';

/** Finds transactions by a text, first by the one that the page was opened with. */
export default function TransactionSearch() {
  const navigation = useNavigation();
  const given = useParams('TransactionSearch')?.searchText ?? '';
  const { searchText, setSearchText, found, showLoader, transactionSearch } = useSearch();
  const searchDisabled = searchText === '';

  useFocusEffect(() => EventLogger.pageEvent({ pageName }));
  useEffect(() => {
    setSearchText(given);
    transactionSearch(given);
  }, [given, setSearchText, transactionSearch]);

  const search = () => {
    if (searchDisabled) return;
    Keyboard.dismiss();
    transactionSearch(searchText);
  };
  return (
    <TopPage navigation={navigation} title="Transactions" screenBgColor={THEME.bg_white}>
      <View style={styles.bar}>
        <TextInput
          aria-label="Find Transactions"
          value={searchText}
          onChangeText={setSearchText}
          onSubmitEditing={search}
          returnKeyType="search"
          placeholder="Find Transactions"
          placeholderTextColor={GREY}
          style={styles.input}
        />
        <Touchable label="Search" disabled={searchDisabled} onPress={search} style={styles.button}>
          <Icon name="search" color={searchDisabled ? GREY : THEME.text_blue} />
        </Touchable>
      </View>
      {showLoader ? (
        <ListLoader noOfLoader={6} loaderType={loaderTypes.TRANSACTION_LIST} />
      ) : (
        found && (
          <VynList
            data={found}
            rowHeight={LINE_HEIGHT}
            keyExtractor={({ item, index }) => item.transactionId ?? `at ${index}`}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item: element }) => (
              <TransactionView element={element} navigation={navigation} screen={pageName} swipeToRedeem />
            )}
            ListEmptyComponent={
              <ListError
                header="No transactions found"
                description="Try another word: a shop’s name, or a part of it."
              />
            }
          />
        )
      )}
      <DraggedRowSheets />
    </TopPage>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    marginVertical: DIMENSIONS.SPACING.r,
    paddingLeft: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  input: { flex: 1, minWidth: 0, minHeight: 48, fontSize: THEME.text_size_m, color: THEME.text_black },
  button: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
});
