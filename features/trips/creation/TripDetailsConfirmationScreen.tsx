/*
 * Sums up the new trip and offers two ways to finish: creating it or saving the destination to the
 * wishlist. The choices come from the creation store, and the budget is the estimate that matches
 * the chosen style. "Create trip" just opens the confirmation drawer; the request starts when the
 * customer confirms there. If it succeeds, the drawer closes and the page for the created trip
 * opens, otherwise the drawer stays open for another attempt. The travellers can still be changed
 * in a second sheet, which also updates the estimate.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Redirect } from '../../../ui/Redirect';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { BudgetNote } from '../costs/BudgetNote';
import { PredictedExpenseComponent } from '../costs/PredictedExpenseComponent';
import { Suggested } from '../costs/Suggested';
import { useSuggestions } from '../costs/suggestions';
import { CoTravellerSelectModal } from '../fields/CoTravellerSelectModal';
import { dayCountOf } from '../fields/tripDates';
import { logTripAction } from '../logTripAction';
import { TripPage } from '../TripPage';
import type { Place } from '../trip/Place';
import { useWishSaving } from '../wishlist/useWishSaving';
import { CreateConfirmationModal } from './CreateConfirmationModal';
import { createTrip } from './createTrip';
import { TripsInputComponent } from './TripsInputComponent';
import { useTripCreationStore } from './useTripCreationStore';
import { wizardStep } from './wizardStep';

function TripDetailsConfirmation({ destination }: { destination: Place }) {
  const navigation = useNavigation();
  const { startDate, endDate, coTravellersCount: passengerCount, tripStyle } = useTripCreationStore();
  const dayCount = dayCountOf({ startDate, endDate });
  const suggestions = useSuggestions({ destinationLocationId: destination.id, passengerCount, dayCount });
  // One value for both sheets, so they can't be open at the same time. Undefined means that both
  // are closed.
  const [openSheet, setOpenSheet] = useState<'confirmation' | 'travellers'>();
  const [error, setError] = useState<string>();
  const { isBusy, run } = useTask();
  const { isSaving, save } = useWishSaving();
  // Sends the customer back to the first step if the dates are missing or give no days. The check
  // must follow the hooks above, and it lets the code below treat the dates and `dayCount` as
  // defined.
  if (!startDate || !endDate || !dayCount) return <Redirect to="SelectDestination" />;

  // Stays undefined while the estimates are loading, after a failure, or if no style was chosen.
  // The trip can be created anyway, just without a budget.
  const budget = suggestions.budgets?.find(({ style }) => tripStyle !== null && style === tripStyle);
  const closeSheet = () => {
    setOpenSheet(undefined);
    // Without this, the drawer would open next time with the reason of an earlier failure instead
    // of the warning.
    setError(undefined);
  };
  const create = () => {
    logTripAction('TripDetailsConfirmationScreen', 'CreateTrip');
    // The store uses null for "no style chosen", whereas `createTrip` gets undefined in that case.
    const style = tripStyle ?? undefined;
    run(async () => {
      const { isMade, error: reason } = await createTrip({
        destination,
        startDate,
        endDate,
        passengerCount,
        style,
        budget,
      });
      // Also runs after a success, where the undefined reason clears the message of an earlier
      // attempt. After a failure without a reason, the drawer shows its usual warning again.
      setError(reason);
      // Returns before the sheet is closed, so the customer sees the reason and can try again in
      // the same drawer.
      if (!isMade) return;
      setOpenSheet(undefined);
      // Handed back to `run` as a function instead of being called here, which leaves the moment
      // of the navigation to `useTask`.
      return () => navigation.navigate('NewTripCreatedScreen');
    });
  };
  return (
    <TripPage
      footer={
        <>
          <VynButton
            text="Create trip"
            type={isBusy || isSaving ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
            onPress={() => setOpenSheet('confirmation')}
          />
          <VynButton
            text="Save to wishlist"
            {...tinted}
            loading={isSaving}
            disabled={isSaving}
            onPress={() =>
              save({ destinationLocationId: destination.id, passengerCount, dayCount }, destination.name)
            }
          />
        </>
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <SectionTitle title="Trip Details" />
        <TripsInputComponent changeTravellers={() => setOpenSheet('travellers')} />
        <Suggested by={suggestions}>
          {budget && (
            <>
              <BudgetNote text="The budget values shown here are suggestive only, based on average spends done by users like you" />
              <PredictedExpenseComponent place={destination.name} budget={budget} />
            </>
          )}
        </Suggested>
      </ScrollView>
      <CreateConfirmationModal
        showModal={openSheet === 'confirmation'}
        error={error}
        loading={isBusy}
        proceedAction={create}
        onCancel={closeSheet}
      />
      <CoTravellerSelectModal
        showModal={openSheet === 'travellers'}
        count={passengerCount}
        onClose={(count) => {
          closeSheet();
          // Changes `passengerCount` in the next render, and with it the estimate, the trip to be
          // created and the data for the wishlist.
          useTripCreationStore.setState({ coTravellersCount: count });
        }}
      />
    </TripPage>
  );
}

/** Last step of creating a trip: the customer checks the trip's details. */
const TripDetailsConfirmationScreen = wizardStep(TripDetailsConfirmation);
export default TripDetailsConfirmationScreen;

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
});
