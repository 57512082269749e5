/*
 * Holds the state of the location search. Typing updates the text at once and restarts the wait
 * before a request; the answer is stored with the text it belongs to. Earlier results stay visible
 * until new ones arrive or the search is cleared.
 */
import { useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useDebouncedCallback } from '../../../core/helpers/useDebouncedCallback';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { getSuggestedPlaces, type Suggestion } from './placeSearch';

const DEBOUNCE_MS = 300;

/** Searches locations while the customer types. Responses for an earlier text are ignored. */
export function usePlaceSearch() {
  const [text, setText] = useState('');
  // `by` tells "nothing found" from "not answered yet": after "Pun" is extended to "Pune", `by` is
  // still "Pun", so `isNothingFound` stays false until the new answer arrives.
  const [found, setFound] = useState<{ by: string; places: readonly Suggestion[] }>({ by: '', places: [] });
  const [hasFailed, setHasFailed] = useState(false);
  // A ref, because a running search sees only the `text` of its own render and needs the latest
  // value to notice that it is outdated.
  const newest = useRef('');

  const searching = useDebouncedCallback(DEBOUNCE_MS, async () => {
    EventLogger.actionEvent({
      action: 'Location_Searched',
      pageName: 'SelectLocation',
      searchedLocation: text,
    });
    try {
      const places = await getSuggestedPlaces(text, useOfferAroundYouStore.getState().coordinates);
      if (newest.current === text) setFound({ by: text, places });
    } catch (error) {
      if (isSessionExpired(error) || newest.current !== text) return;
      sendErrorToFirebase(`Error in getSuggestedPlaces in SelectLocation ${error}`);
      setHasFailed(true);
    }
  });

  return {
    text,
    type(typed: string) {
      newest.current = typed;
      setText(typed);
      searching.wait();
    },
    clear() {
      // Resetting the ref makes a search that is already under way drop its answer, which would
      // otherwise refill the cleared list.
      newest.current = '';
      setText('');
      setFound({ by: '', places: [] });
      searching.cancel();
    },
    places: found.places,
    isNothingFound: text !== '' && found.by === text && found.places.length === 0,
    hasFailed,
  };
}
