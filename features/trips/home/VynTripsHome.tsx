/*
 * Builds the first tab of the travel planner from independent sections in one scrolling page. The
 * top trip is the state that matters here: each time the page gets focus it is requested again,
 * and its value decides where the currency converter and the card controls appear. `TopTrip` reads
 * the same query itself, so it needs no props from this page.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { BannerComponent } from '../../../shared/banners/BannerComponent';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { CurrencyConverter } from '../currencies/CurrencyConverter';
import { VynTripsMerchantOffers } from '../offers/VynTripsMerchantOffers';
import { topTrip } from '../trip/tripQueries';
import { CreateNewtrip } from './CreateNewtrip';
import { ExploreDestinationEntry } from './ExploreDestinationEntry';
import { StayInControl } from './StayInControl';
import { TopTrip } from './TopTrip';
import { VynTripsStoryBanner } from './VynTripsStoryBanner';

const pageName = 'VynTripsHome';

/**
 * Serves as both the start and the end of the focus effect, so it takes no arguments and reports
 * the visit to both analytics services.
 */
function logVisit(): void {
  EventLogger.pageEvent({ pageName });
  amplitudeLogEvent(amplitudeEvents.VYNTRIPS_JOURNEY, { screen_name: pageName });
}

/**
 * First tab of the travel planner: the most relevant trip, and everything that the customer needs to plan another trip.
 */
export default function VynTripsHome() {
  const navigation = useNavigation();
  const { data: trip, hasFailed } = topTrip.useData();
  useFocusEffect(() => {
    logVisit();
    // Invalidating has to come before `fetchIfNeeded`, which could otherwise regard the trip it
    // already has as good enough and request nothing.
    topTrip.invalidate();
    topTrip.fetchIfNeeded();
    // Returned as the effect's cleanup, so the same events are logged again when the customer
    // leaves the page.
    return logVisit;
  });

  /**
   * Currency converter and link to the card's controls. Customers with a trip see them right below the trip. Customers
   * without a trip see the suggested destinations first.
   */
  const tools = (
    <>
      <CurrencyConverter key={trip?.destinationCurrencyCode} trip={trip ?? undefined} />
      <StayInControl />
    </>
  );
  // `tools` has two possible places, and the conditions below exclude each other. A trip puts it
  // under `TopTrip`; null, or a failure without any trip, puts it after the destinations. While
  // the trip is still undefined and nothing has failed, it is left out, so it doesn't jump once
  // the answer arrives. The key on the converter makes React recreate it, with fresh state, when
  // the destination currency changes.
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
      hasSafeArea
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.sections}
      >
        <TopTrip />
        {trip && tools}
        <VynTripsStoryBanner />
        <CreateNewtrip />
        <ExploreDestinationEntry />
        {(trip === null || (hasFailed && !trip)) && tools}
        <BannerComponent screenName="VynTripsHome" navigation={navigation} />
        <VynTripsMerchantOffers />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  sections: { gap: DIMENSIONS.SPACING.l, paddingVertical: DIMENSIONS.SPACING.l },
});
