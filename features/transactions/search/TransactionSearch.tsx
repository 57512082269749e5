/*
 * Connects a search field to a list of transactions. Text from the route and text that the
 * customer types both end in `transactionSearch` of `useSearch`, which holds the search state,
 * while this page decides what to render from it. The loader takes the place of the list during a
 * search, and a failure adds a box with a retry button.
 */
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { DraggedRowSheets } from '../../../shared/transactions/row/DraggedRowSheets';
import { LINE_HEIGHT } from '../../../shared/transactions/row/TransactionLine';
import { TransactionView } from '../../../shared/transactions/row/TransactionView';
import { VynButton } from '../../../ui/buttons/VynButton';
import { SearchField } from '../../../ui/forms/SearchField';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListLoader, loaderTypes } from '../../../ui/placeholders/ListLoader';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { THEME } from '../../../ui/theme/THEME';
import { VynList } from '../../../ui/VynList';
import { useSearch } from './useSearch';

const pageName = 'TransactionSearch';

/** Page that searches the customer's transactions. A deep link can pass the initial search text. */
export default function TransactionSearch() {
  const navigation = useNavigation();
  const given = useParams('TransactionSearch')?.searchText ?? '';
  const { searchText, setSearchText, found, showLoader, hasFailed, transactionSearch } = useSearch();

  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    // Loads the points balance. The rows need it to show if the customer can repay a transaction with points.
    pointsBalance.fetchIfNeeded();
  });
  // Both functions keep their identity between renders, so this runs on mount and when `given`
  // changes, but not while the customer types. A new text from the route replaces the typed one.
  useEffect(() => {
    setSearchText(given);
    transactionSearch(given);
  }, [given, setSearchText, transactionSearch]);

  // Also serves the "Retry" button, which therefore searches for the text that is in the field
  // now, even if the failed search had another one.
  const search = () => {
    Keyboard.dismiss();
    transactionSearch(searchText);
  };
  // `found` is undefined until a search has succeeded, and then no list is shown. An empty array
  // does render the list, with "No transactions found". A row without a `transactionId` gets its
  // position as key, such as "at 3".
  return (
    <ScreenWithHeader navigation={navigation} title="Transactions" screenBgColor={THEME.bg_white}>
      <SearchField
        label="Find Transactions"
        value={searchText}
        onChangeText={setSearchText}
        onSearch={search}
      />
      {hasFailed && (
        <ListError hasFailed header="We couldn’t search your transactions" description="">
          <VynButton text="Retry" onPress={search} />
        </ListError>
      )}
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
                description="Try another word, for example the name of a store."
              />
            }
          />
        )
      )}
      <DraggedRowSheets />
    </ScreenWithHeader>
  );
}
