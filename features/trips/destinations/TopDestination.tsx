/*
 * Lets the customer browse destinations as cards in a grid and narrow them with a budget slider in
 * the footer. The controller hook holds the budget and loads the data, so the page itself keeps no
 * state: the slider passes an amount to the hook, and the hook returns the list for the grid.
 * Pressing a card puts the destination into the shared store and then opens the budget page, which
 * reads it from there.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { TripPage } from '../TripPage';
import { CountryCard } from './CountryCard';
import { CountryGrid } from './CountryGrid';
import type { Destination } from './Destination';
import { FloatingSlider } from './FloatingSlider';
import { BUDGET_STEP, useTopDestinationController } from './useTopDestinationController';
import { useTopDestinationStore } from './useTopDestinationStore';

/** Page with the destinations that fit the customer's budget. */
export default function TopDestination() {
  const navigation = useNavigation();
  // `filteredDestinations` is undefined while there is nothing to show yet, and the header then
  // shows the placeholder or the error. An empty list is truthy, so it ends the loading state and
  // gives the grid the hint about a higher budget.
  const { minBudgetAmt, maxBudgetAmt, filteredDestinations, hasFailed, retry, filterDestination } =
    useTopDestinationController();
  // The empty dependency list logs the visit when the page mounts. Moving the slider renders the
  // page again but logs nothing.
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'TopDestination' });
    amplitudeLogEvent(amplitudeEvents.VYNTRIPS_JOURNEY, { screen_name: 'TopDestinations' });
  }, []);
  // Returns a handler for one card, so that nothing is opened while the grid renders.
  const open = (destination: Destination) => () => {
    // Must come before the navigation, because the budget page redirects if no destination is
    // stored. The setter also replaces the counts left from an earlier destination, with 2
    // travellers and 10 days if this one has none.
    useTopDestinationStore.getState().setCurrentSelectedDestination(destination);
    navigation.navigate('TopDestinationBudgetScreen');
  };
  return (
    <TripPage
      title="VynTrips"
      footer={
        <FloatingSlider
          min={minBudgetAmt}
          max={maxBudgetAmt}
          step={BUDGET_STEP}
          filterDestination={filterDestination}
        />
      }
    >
      <CountryGrid
        data={filteredDestinations}
        renderCard={(destination) => <CountryCard data={destination} onPress={open(destination)} />}
        header={
          <View style={styles.header}>
            <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
              Select a destination to explore
            </VynText>
            <VynText size="xxs" color={THEME.text_gray} textAlign="left" style={styles.text}>
              Get exclusive financial insights on some of the trending destinations using VynTrips
            </VynText>
            <QueryContent
              what="the destinations"
              hasFailed={hasFailed}
              onRetry={retry}
              placeholder={<Skeleton style={styles.placeholder} />}
            >
              {/*
               * Without children, `QueryContent` shows its loading state. This empty `View` ends the loading state. The
               * destinations themselves are rendered in the grid below.
               */}
              {filteredDestinations && <View />}
            </QueryContent>
          </View>
        }
        otherwise={
          filteredDestinations && (
            <VynText size="xxs" style={styles.text}>
              We are working on including more destinations to fit within your budget. Meanwhile, please
              increase your budget to explore options for now
            </VynText>
          )
        }
      />
    </TripPage>
  );
}

const styles = StyleSheet.create({
  header: { gap: DIMENSIONS.SPACING.sm },
  text: { lineHeight: 18 },
  placeholder: { height: 200, borderRadius: 24 },
});
