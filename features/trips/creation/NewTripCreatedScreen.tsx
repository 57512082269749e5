/*
 * Shows the trip that was just created, together with the exchange rate for a foreign currency and
 * the predicted costs if there is a budget. The trip comes from the creation store, which must be
 * filled before this page opens. The footer button and the back press leave the page in the same
 * way.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { PredictedExpenseComponent } from '../costs/PredictedExpenseComponent';
import { isForeign } from '../currencies/countries';
import { TripPage } from '../TripPage';
import { TripCard } from '../trip/TripCard';
import { RateLine } from './RateLine';
import { useTripCreationStore } from './useTripCreationStore';

export default function NewTripCreatedScreen() {
  const navigation = useNavigation();
  const trip = useTripCreationStore((creation) => creation.postTripCreationData);
  // Without a created trip there is nothing to show, so the customer is sent to the list of trips.
  if (!trip) return <Redirect to="MyTrips" />;

  // Opens "My Trips" instead of the previous page, because the previous page is the completed form, which could create
  // the same trip again.
  const close = () => {
    navigation.navigate('MyTrips');
    // By React Native's convention for back handlers, `true` means that the press has been dealt
    // with, so no ordinary step back follows.
    return true;
  };
  const { destination, destinationCurrencyCode, budget } = trip;
  // The trip's own currency takes precedence, and the budget's currency fills in if the trip has
  // none.
  const currencyCode = destinationCurrencyCode ?? budget?.destinationCurrencyCode;
  return (
    <TripPage showBack={false} onBackPress={close} footer={<VynButton text="Okay" onPress={close} />}>
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <TripCard trip={trip} touchDisabled />
        {isForeign(currencyCode) && <RateLine currencyCode={currencyCode} />}
        {budget && (
          <PredictedExpenseComponent place={destination?.name ?? 'your destination'} budget={budget} />
        )}
      </ScrollView>
    </TripPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
});
