/*
 * Lets the customer adjust travellers and dates and choose a travel style by its estimated cost.
 * The choices live in the creation store, while local state just remembers whether the sheet for
 * the travellers is open. A change in the store renders the page again, `useSuggestions` switches
 * to the query for the new values, and the cards show its budgets. "Continue" needs a day count
 * and, if there are styles to choose from, a chosen style.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { BudgetNote } from '../costs/BudgetNote';
import { Suggested } from '../costs/Suggested';
import { useSuggestions } from '../costs/suggestions';
import { CoTravellerSelectModal } from '../fields/CoTravellerSelectModal';
import { DateFields } from '../fields/DateFields';
import { FieldRow } from '../fields/FieldRow';
import { TripField } from '../fields/TripField';
import { dayCountOf } from '../fields/tripDates';
import { logTripAction } from '../logTripAction';
import { TripPage } from '../TripPage';
import type { Place } from '../trip/Place';
import { BudgetDescriptionCard } from './BudgetDescriptionCard';
import { useTripCreationStore } from './useTripCreationStore';
import { wizardStep } from './wizardStep';

/**
 * Zustand's `setState` merges a partial object, so each field can pass just what it changes. It
 * works outside of a component and stays the same function in all renders.
 */
const change = useTripCreationStore.setState;

function SelectTripBudget({ destination }: { destination: Place }) {
  const navigation = useNavigation();
  // Called without a selector, so the page renders again after any change in the store.
  const { startDate, endDate, coTravellersCount, tripStyle } = useTripCreationStore();
  const dates = { startDate, endDate };
  // Undefined if the dates don't give a day count. In that case `useSuggestions` sends no request,
  // the cards are hidden and "Continue" is inactive.
  const dayCount = dayCountOf(dates);
  const suggestions = useSuggestions({
    destinationLocationId: destination.id,
    passengerCount: coTravellersCount,
    dayCount,
  });
  // An undefined `budgets` has two meanings, which `hasFailed` tells apart: during the request the
  // customer has to wait, but after a failure they can go on without a style. An empty list means
  // that no costs are known.
  const { budgets, hasFailed } = suggestions;
  const [isCounting, setIsCounting] = useState(false);

  // If there are no cost estimates, the customer can continue without choosing a travel style.
  const isChosen = budgets ? budgets.length === 0 || tripStyle !== null : hasFailed;
  // Saves nothing, because the choices are already in the store, where the next page reads them.
  const goOn = () => {
    logTripAction('SelectTripBudgetScreen', 'Continue');
    navigation.navigate('TripDetailsConfirmationScreen');
  };
  return (
    <TripPage
      footer={
        <VynButton
          text="Continue"
          type={dayCount && isChosen ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          onPress={goOn}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <FieldRow>
          <TripField label="Going to" icon="location-on" value={destination.name} />
          <TripField
            label="Travellers"
            icon="group"
            value={String(coTravellersCount)}
            onPress={() => setIsCounting(true)}
          />
        </FieldRow>
        <FieldRow>
          <DateFields place={destination.name} dates={dates} onChange={change} />
        </FieldRow>
        {(dayCount ?? 0) > 0 && (
          <Suggested by={suggestions}>
            <SectionTitle title="Choose your travel style" />
            <BudgetNote text="Each budget is the total for all travellers and all days." />
            {budgets?.map((budget, index) => (
              <BudgetDescriptionCard
                key={budget.style ?? index}
                budget={budget}
                isChosen={tripStyle !== null && budget.style === tripStyle}
                onChoose={() => change({ tripStyle: budget.style ?? null })}
              />
            ))}
          </Suggested>
        )}
      </ScrollView>
      <CoTravellerSelectModal
        showModal={isCounting}
        count={coTravellersCount}
        onClose={(count) => {
          setIsCounting(false);
          // A new count leads to another query, so the cards may have to load again. `tripStyle`
          // isn't touched, and the card with the same style is marked as chosen once the new
          // budgets are there.
          change({ coTravellersCount: count });
        }}
      />
    </TripPage>
  );
}

/** Third step of creating a trip: the customer chooses a travel style, and sees the cost of each style. */
const SelectTripBudgetScreen = wizardStep(SelectTripBudget);
/**
 * Navigation needs the wrapped component, because the bare one relies on getting a `destination`
 * prop.
 */
export default SelectTripBudgetScreen;

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
});
