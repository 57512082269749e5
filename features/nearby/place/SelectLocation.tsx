/*
 * Page with a search field above a list of suggestions. `usePlaceSearch` holds the typed text and
 * the results, while this component turns a choice into the new search location. A suggestion has
 * only an id, so its coordinates are loaded before `choosePlace` receives them; the current
 * location is chosen without a request made here. Both paths store the choice first and then close
 * the page, so the previous page finds it in place.
 */
import { useEffect } from 'react';
import { FlatList, Keyboard, StyleSheet } from 'react-native';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { SearchField } from '../../../ui/forms/SearchField';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { chooseCurrentPlace, choosePlace } from '../search/places';
import { getLatLng, type Suggestion } from './placeSearch';
import { SuggestionRow } from './SuggestionRow';
import { usePlaceSearch } from './usePlaceSearch';

/**
 * `usePlaceSearch` logs its search event with its own copy of this name, so change both together.
 */
const pageName = 'SelectLocation';

/** Lets the customer choose the location around which the app searches stores. */
export default function SelectLocation() {
  const navigation = useNavigation();
  // `coordinates` decides whether the current location is offered at all; `currentAddress` is just
  // the text of that row and may be missing.
  const { coordinates, currentAddress } = useOfferAroundYouStore();
  const { text, type, clear, places, isNothingFound, hasFailed } = usePlaceSearch();
  // `isBusy` puts the page into its loading state while a chosen suggestion is being resolved.
  const { isBusy, run } = useTask();
  useEffect(() => EventLogger.pageEvent({ pageName }), []);

  const selectPlace = ({ placeId, heading }: Suggestion) =>
    run(async () => {
      EventLogger.actionEvent({ action: 'Suggested_Location_Selected', pageName, selectedLocation: heading });
      // The handler is the second argument of `then`, so it covers only a failure of `getLatLng`.
      // An error thrown by `choosePlace` would pass on to `run`. After a handled failure the code
      // continues below.
      await getLatLng(placeId).then(choosePlace, (error) => {
        sendErrorToFirebase(`Error in getLatLng in SelectLocation ${error}`);
        // If the location of the selected place can't be loaded, only shows a toast. This page then closes, and the
        // previous page still shows the stores near the old location.
        showErrorToast(error, {}, 'Something went wrong! Please try again later.', 'long');
      });
      // Returns the function without calling it, which leaves the moment of closing to `run`.
      return navigation.leave;
    });
  const selectCurrent = () => {
    EventLogger.actionEvent({ action: 'Current_Location_Selected', pageName });
    chooseCurrentPlace();
    navigation.goBack();
  };

  // What an empty list shows depends on two values. With known coordinates, the row for the
  // current location appears, also above the "couldn't find" message. Without them, the hint to
  // enter an area shows until a search has found nothing. As soon as there are suggestions, both
  // the header and the placeholder disappear.
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Select a Location"
      isLoading={isBusy}
      isError={hasFailed}
    >
      <SearchField
        label="Search area, street name"
        value={text}
        onChangeText={type}
        onClear={() => {
          // Empties the text and the results together, so the row for the current location can
          // come back at once.
          clear();
          Keyboard.dismiss();
        }}
        maxLength={100}
      />
      <FlatList
        data={places}
        keyExtractor={({ placeId }) => placeId}
        renderItem={({ item, index }) => (
          <SuggestionRow
            suggestion={item}
            isFirst={index === 0}
            isLast={index === places.length - 1}
            onPress={() => selectPlace(item)}
          />
        )}
        ListHeaderComponent={
          places.length === 0 && coordinates ? (
            <ActionRow
              icon="location-on"
              title="Use your current location"
              text={currentAddress?.addressComponent}
              onPress={selectCurrent}
            />
          ) : null
        }
        ListEmptyComponent={
          isNothingFound ? (
            <ListError
              header="Sorry, we couldn’t find what you were searching for"
              description="Please enter the name of an area or city."
            />
          ) : coordinates ? null : (
            <VynText color={THEME.text_gray}>Enter an area or city to see the stores there.</VynText>
          )
        }
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  list: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', paddingBottom: 50 },
});
