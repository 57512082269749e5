/*
 * Searches redeemed payments for a text that is typed here or handed over by the previous page.
 * Both ways end in `search`, which stores the rows from which the list or the empty message is
 * chosen. A ref remembers the text of the latest search, and an answer counts only while the two
 * still match.
 */
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { analytics } from '../../../platform/analytics';
import { SearchField } from '../../../ui/forms/SearchField';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import type { HistoryRow } from '../history/HistoryRow';
import { NoHistory } from '../history/historyMessages';
import { BurnedList } from './BurnedList';
import { searchBurnedPoints } from './burnedPoints';

/** Page on which customers search what they have paid with reward points. */
export default function RewardBurnSearch() {
  const navigation = useNavigation();
  const wanted = useParams('RewardBurnSearch')?.searchText ?? '';
  const [searchText, setSearchText] = useState('');
  const [isSearching, setIsSearching] = useState(false);
  const [rows, setRows] = useState<HistoryRow[]>();
  // A ref and not state, because a running `search` must read the current value after its await,
  // whereas a state variable would keep the value from the render that started it. Starting a
  // search or emptying the field changes it; typing alone doesn't.
  const newest = useRef('');

  const write = (text: string) => {
    setSearchText(text);
    if (text !== '') return;
    // Makes a running search outdated: an answer for "tea" then finds an empty text here and is
    // dropped, so the cleared page stays clear.
    newest.current = '';
    setRows(undefined);
    setIsSearching(false);
  };
  async function search(text: string) {
    Keyboard.dismiss();
    newest.current = text;
    setIsSearching(true);
    try {
      const found = await searchBurnedPoints(text);
      // Ignores this response if the customer has typed another search text meanwhile.
      if (newest.current !== text) return;
      setRows(found);
    } catch (error) {
      if (newest.current !== text) return;
      const texts = { 0: 'Error Occurred', 500: 'Service Unavailable' };
      showErrorToast(error, texts, 'Please try after some time', 'long');
    }
    // An outdated search has returned before this point, so it can't hide the loader of the newer
    // one.
    setIsSearching(false);
  }
  useFocusEffect(() => {
    analytics.event('Page_RewardBurnSearch');
    if (wanted === '') return;
    write(wanted);
    // Gets the text as an argument, since the `searchText` set by `write` becomes readable only in
    // the next render.
    search(wanted);
  });

  return (
    <Screen navigation={navigation} screenBgColor={THEME.bg_primary_background}>
      <CommonHeader text="Your Redemption History" onBackPress={navigation.goBack} />
      <SearchField
        label="Find Burned Transactions"
        value={searchText}
        onChangeText={write}
        onSearch={() => search(searchText)}
      />
      {isSearching && <VynLoader />}
      {!isSearching && rows?.length === 0 && <NoHistory text="No redemptions yet" />}
      {!isSearching && rows && rows.length > 0 && <BurnedList rows={rows} />}
    </Screen>
  );
}
