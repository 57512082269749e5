/*
 * Asks for the dates of the trip, with the chosen destination shown above them. `DateFields`
 * writes the dates directly to the creation store, which renders the page again with the new
 * values. As soon as the dates give a day count, the footer is mounted and its button slides into
 * view. If they no longer do, the footer is removed, so the animation plays again the next time.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { DateFields } from '../fields/DateFields';
import { TripField } from '../fields/TripField';
import { dayCountOf } from '../fields/tripDates';
import { logTripAction } from '../logTripAction';
import { TripPage } from '../TripPage';
import type { Place } from '../trip/Place';
import { SlideUp } from './SlideUp';
import { useTripCreationStore } from './useTripCreationStore';
import { wizardStep } from './wizardStep';

/**
 * Used for both the page event and the logged action, so that the two can be matched. It is also
 * the name under which other pages navigate here.
 */
const pageName = 'SelectTripDatesScreen';

function SelectTripDates({ destination }: { destination: Place }) {
  const navigation = useNavigation();
  const { startDate, endDate } = useTripCreationStore();
  const dates = { startDate, endDate };
  // The empty dependency list logs the page once per mount, and not again after each change of a
  // date.
  useEffect(() => EventLogger.pageEvent({ pageName }), []);

  // Doesn't check the dates, because the button that calls it exists just while there is a day
  // count.
  const goOn = () => {
    logTripAction(pageName, 'TripDatesContinue');
    navigation.navigate('SelectTripBudgetScreen');
  };
  return (
    <TripPage
      screenBgColor={THEME.bg_white}
      footer={
        dayCountOf(dates) !== undefined && (
          <SlideUp>
            <VynButton text="Continue" onPress={goOn} />
          </SlideUp>
        )
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        {/* A tap on the destination returns to the previous page, where the customer can choose another destination. */}
        <TripField
          label="Going to*"
          icon="location-on"
          value={destination.name}
          onPress={() => navigation.pop()}
        />
        <DateFields place={destination.name} dates={dates} onChange={useTripCreationStore.setState} />
      </ScrollView>
    </TripPage>
  );
}

/** Second step of creating a trip: the customer chooses the dates. */
const SelectTripDatesScreen = wizardStep(SelectTripDates);
/**
 * The step is exported in its wrapped form, because `SelectTripDates` itself expects a destination
 * from outside.
 */
export default SelectTripDatesScreen;

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
});
