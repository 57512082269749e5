/*
 * Shows what a trip to the stored destination costs and lets the customer vary the travellers, the
 * days and the travel style. The counts live in the shared store, while the style and the open
 * sheet are local state. A closing sheet writes its count to the store, and the page renders again
 * with a new journey for the cost suggestions. From here the customer goes on to trip creation or
 * saves the journey as a wish.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { BudgetNote } from '../costs/BudgetNote';
import { PredictedExpenseComponent } from '../costs/PredictedExpenseComponent';
import { Suggested } from '../costs/Suggested';
import { useSuggestions } from '../costs/suggestions';
import { resetTripData } from '../creation/useTripCreationStore';
import { CoTravellerSelectModal } from '../fields/CoTravellerSelectModal';
import { FieldRow } from '../fields/FieldRow';
import { SelectDayCountModal } from '../fields/SelectDayCountModal';
import { TripField } from '../fields/TripField';
import { logTripAction } from '../logTripAction';
import { TripPage } from '../TripPage';
import type { Place } from '../trip/Place';
import { useWishSaving } from '../wishlist/useWishSaving';
import { StyleTiles } from './StyleTiles';
import { useTopDestinationStore } from './useTopDestinationStore';

const pageName = 'TopDestinationBudgetScreen';

/**
 * Page with the cost of a trip to the chosen destination. The customer can create the trip here, or add the destination
 * to the wishlist.
 */
export default function TopDestinationBudgetScreen() {
  // The store starts with null, which the optional chaining turns into undefined. The page then
  // redirects instead of rendering without a place.
  const destination = useTopDestinationStore((state) => state.currentSelectedDestination?.destination);
  return destination ? <DestinationBudget destination={destination} /> : <Redirect to="TopDestinations" />;
}

/**
 * Separate from the page so that its hooks only run once there is a destination. They need its id
 * for the journey.
 */
function DestinationBudget({ destination }: { destination: Place }) {
  const navigation = useNavigation();
  const { coTravellers, numOfDays, setCoTravellers, setNumOfDays } = useTopDestinationStore();
  // Used for both the cost suggestions and the wish, so a saved wish has the same counts as the
  // costs on the page.
  const journey = {
    destinationLocationId: destination.id,
    passengerCount: coTravellers,
    dayCount: numOfDays,
  };
  const suggestions = useSuggestions(journey);
  const [style, setStyle] = useState<string | undefined>('REGULAR');
  // A single value for both sheets, so they can't be open at the same time. Undefined means that
  // both are closed.
  const [openSheet, setOpenSheet] = useState<'travellers' | 'days'>();
  const { isSaving, save } = useWishSaving();

  const budgets = suggestions.budgets ?? [];
  // The chosen style may be missing from the suggestions. If they only contain LUXURY while
  // `style` is still REGULAR, the LUXURY budget is shown. Without suggestions `budget` is
  // undefined, and the tiles and the expenses are left out.
  const budget = budgets.find((each) => each.style === style) ?? budgets[0];
  // Builds the `onClose` handler of a sheet. The sheet reports its count however it is closed,
  // even if the count is unchanged, so one handler both hides the sheet and stores the number.
  const closeWith = (setCount: (count: number) => void) => (count: number) => {
    setOpenSheet(undefined);
    setCount(count);
  };
  const createTrip = () => {
    logTripAction(pageName, 'CreateTrip');
    // Hands the destination and the travellers to trip creation before its date page opens. The
    // number of days and the style aren't passed on.
    resetTripData({ destinationSelected: destination, coTravellersCount: coTravellers });
    navigation.navigate('SelectTripDatesScreen');
  };
  const addToWishlist = () => {
    logTripAction(pageName, 'AddToWishlist');
    save(journey, destination.name);
  };
  return (
    <TripPage
      title={destination.name}
      footer={
        <>
          <VynButton text="Create trip" onPress={createTrip} />
          <VynButton
            text="Add to wishlist"
            {...tinted}
            loading={isSaving}
            disabled={isSaving}
            onPress={addToWishlist}
          />
        </>
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <FieldRow>
          <TripField
            label="Travellers"
            icon="group"
            value={String(coTravellers)}
            onPress={() => setOpenSheet('travellers')}
          />
          <TripField
            label="Days"
            icon="calendar-today"
            value={String(numOfDays)}
            onPress={() => setOpenSheet('days')}
          />
        </FieldRow>
        <Suggested by={suggestions}>
          {budget && (
            <>
              <StyleTiles budgets={budgets} chosen={budget} onChoose={setStyle} />
              <BudgetNote text="This is the estimated cost of the whole trip, based on what other travellers spent." />
              <PredictedExpenseComponent
                place={destination.name}
                budget={budget}
                party={{ travellers: coTravellers, days: numOfDays }}
              />
            </>
          )}
        </Suggested>
      </ScrollView>
      <CoTravellerSelectModal
        showModal={openSheet === 'travellers'}
        count={coTravellers}
        onClose={closeWith(setCoTravellers)}
      />
      <SelectDayCountModal
        showModal={openSheet === 'days'}
        count={numOfDays}
        onClose={closeWith(setNumOfDays)}
      />
    </TripPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
});
