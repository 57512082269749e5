import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { daysLeftFromCurrentDate } from '../../../core/helpers/dates';
import { idAt } from '../../../core/helpers/lookups';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { VynButton } from '../../../ui/buttons/VynButton';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { PredictedExpenseComponent } from '../costs/PredictedExpenseComponent';
import { CurrencyConverter } from '../currencies/CurrencyConverter';
import { isForeign, RUPEE } from '../currencies/countries';
import { StayInControl } from '../home/StayInControl';
import { TripPage } from '../TripPage';
import { removeTrip } from '../trip/removeTrip';
import type { TripDetails as Details } from '../trip/Trip';
import { TripCard } from '../trip/TripCard';
import { askOpenTrips, forgetTrip } from '../trip/tripQueries';
import { useMyTripsStore } from '../trip/useMyTripsStore';
import { ForexSavingBox } from './ForexSavingBox';
import { tripById } from './tripById';

/** Page of a trip. Shows its dates, its cost, and the benefits of paying with the card at the destination. */
export default function TripDetails() {
  // Push notifications can contain the id as a number.
  const id = idAt('tripId', useParams('TripDetails'));
  return id ? <OneTrip key={id} id={id} /> : <Redirect to="MyTrips" />;
}

/**
 * Returns true if the customer can delete the trip. A trip that starts today can be deleted too, because the customer
 * may have created it by mistake.
 */
const mayBeDeleted = ({ status, startDate }: Details): boolean =>
  status === 'UPCOMING' ||
  (status === 'LIVE' && startDate !== undefined && daysLeftFromCurrentDate(startDate) === 0);

function OneTrip({ id }: { id: string }) {
  const navigation = useNavigation();
  const query = tripById(id);
  const { data, hasFailed } = query.useData();
  const pressed = useMyTripsStore((state) => state.selectedTripData);
  const { isBusy, run } = useTask();
  useEffect(() => {
    query.invalidate();
    query.fetchIfNeeded();
  }, [query]);

  /** Until the trip is loaded, the page shows the data from the list of trips. */
  const trip = data ?? (pressed?.id === id ? pressed : undefined);
  const { budget, destinationCurrencyCode = budget?.destinationCurrencyCode } = trip ?? {};
  const name = trip?.destination?.name ? `Your trip plan for ${trip.destination.name}` : 'Your trip plan';
  const deleteTrip = () =>
    run(async () => {
      const isGone = await removeTrip({
        id,
        askList: askOpenTrips,
        onGone: () => forgetTrip(id),
        failure: 'Something went wrong! Please try again later!',
        texts: { made: `${name} has been deleted`, notMade: `${name} was not deleted` },
      });
      if (isGone) return () => navigation.navigate('MyTrips');
    });
  const abroad = budget?.masterLimitAmountInForeignCurrency;
  return (
    <TripPage>
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <QueryContent
          what="this trip"
          hasFailed={hasFailed}
          onRetry={query.fetchIfNeeded}
          placeholder={<TripCard isLoading />}
        >
          {trip && <TripCard trip={trip} touchDisabled />}
        </QueryContent>
        {trip && (
          <>
            <CurrencyConverter trip={trip} />
            <StayInControl />
            {budget && (
              <PredictedExpenseComponent
                place={trip.destination?.name ?? 'your destination'}
                budget={budget}
                foreignCurrencyCode={destinationCurrencyCode}
              />
            )}
            {abroad && isForeign(destinationCurrencyCode) ? (
              <ForexSavingBox
                exchange={{ amount: String(abroad), from: destinationCurrencyCode, to: RUPEE.code }}
              />
            ) : null}
            {/*
             * The delete button isn't in the footer, because customers could tap it there by mistake. The trip is
             * deleted without a confirmation.
             */}
            {mayBeDeleted(trip) && (
              <VynButton
                text="Delete Trip"
                color={THEME.light_pink}
                textColor={THEME.text_error}
                loading={isBusy}
                disabled={isBusy}
                onPress={deleteTrip}
              />
            )}
          </>
        )}
      </ScrollView>
    </TripPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: 25, paddingVertical: DIMENSIONS.SPACING.l },
});
