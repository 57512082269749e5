/*
 * Writes the typed text to the shared nearby store at once, but starts the search only through a
 * debounced callback. A change updates the store first, then notifies the parent, then calls
 * `wait`. The search takes no argument and reads the text back from the store.
 */
import { Keyboard } from 'react-native';
import { useDebouncedCallback } from '../../../core/helpers/useDebouncedCallback';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { SearchField } from '../../../ui/forms/SearchField';
import { getSearchedQuery } from './getSearchedQuery';

const DEBOUNCE_MS = 1000;

interface StoreSearchBarProps {
  /** Called when the search text changes, so that the list can scroll to the top. */
  onChange?: () => void;
}

export function StoreSearchBar({ onChange }: StoreSearchBarProps) {
  const searchedQuery = useOfferAroundYouStore((state) => state.searchedQuery);
  const searching = useDebouncedCallback(DEBOUNCE_MS, () => {
    // Reads the text when the callback fires, not at render, so the logged query is the one that
    // `getSearchedQuery` sends.
    const { searchedQuery: searchQuery } = useOfferAroundYouStore.getState();
    getSearchedQuery();
    EventLogger.actionEvent({ action: 'Store_Searched', pageName: 'AroundYou', searchQuery });
  });
  const change = (text: string) => {
    useOfferAroundYouStore.setState({ searchedQuery: text });
    onChange?.();
    searching.wait();
  };
  return (
    <SearchField
      label="Search for 'Store'"
      value={searchedQuery}
      onChangeText={change}
      onClear={() => {
        // Going through `change` means that clearing also schedules a search, with an empty text.
        change('');
        Keyboard.dismiss();
      }}
      maxLength={100}
    />
  );
}
