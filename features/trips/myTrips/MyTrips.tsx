/*
 * Lists the customer's upcoming or completed trips below the top trip and the links for planning.
 * `customerTrips` fills the list and `topTrip` the card above it; both are refreshed whenever the
 * page gets focus. From the two results the page derives whether there are trips and whether that
 * is certain yet, which controls the tabs and what `NoTripsHere` shows. Failures are reported
 * once, by `TopTrip` at the top.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { mayBeSilent } from '../../../shared/home/prompts/mayBeSilent';
import { NotiAlertModal } from '../../../shared/home/prompts/NotiAlertModal';
import { TypeSelector } from '../../../ui/forms/TypeSelector';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { CreateNewtrip } from '../home/CreateNewtrip';
import { TopTrip } from '../home/TopTrip';
import { TripCard } from '../trip/TripCard';
import { customerTrips, refreshTrips, topTrip } from '../trip/tripQueries';
import { AddToWishlistComponent } from './AddToWishlistComponent';
import { NoTripsHere } from './NoTripsHere';
import { TripCreatedModal } from './TripCreatedModal';

/**
 * `list` is the key into the loaded trips, `status` selects the text for an empty list, and `id`
 * tells `TypeSelector` which tab to start on.
 */
const lists = [
  { id: 0, name: 'Upcoming trips', enabled: true, status: 'UPCOMING', list: 'upcoming' },
  { id: 1, name: 'Completed trips', enabled: true, status: 'COMPLETED', list: 'completed' },
] as const;

const logVisit = () => EventLogger.pageEvent({ pageName: 'MyTrips' });

/** Second tab of the travel planner: all trips of the customer, and a link to the wishlist. */
export default function MyTrips() {
  const navigation = useNavigation();
  const { data: trips, hasFailed: areUnread } = customerTrips.useData();
  const { data: top, hasFailed: isTopUnread } = topTrip.useData();
  // Kept here and not only in `TypeSelector`, which disappears while there are no trips to show.
  // When it returns, `chosen.id` restores the customer's tab.
  const [chosen, setChosen] = useState<(typeof lists)[number]>(lists[0]);
  // Set to the result of `mayBeSilent` after `TripCreatedModal` calls `onGreeted`. If that check
  // fails, the error is dropped and the alert stays hidden.
  const [isNotiAlertCalled, setNotiAlertCalled] = useState(false);
  useFocusEffect(() => {
    logVisit();
    refreshTrips();
    return logVisit;
  });

  // Also checks `top`, because a trip that has started but isn't completed is neither in `upcoming` nor in `completed`.
  const hasTrips =
    trips !== undefined && (trips.upcoming.length + trips.completed.length > 0 || Boolean(top));
  // One trip in the lists is enough to be certain, even before `top` arrives. Two empty lists
  // aren't, because `top` may still bring a trip that has started: the answer is known only when
  // `top` is a trip or null. With null, `hasTrips` is false and `NoTripsHere` suggests
  // destinations; with a trip, the tabs appear above an empty list.
  const isKnown = hasTrips || (trips !== undefined && top !== undefined);
  // Until the trips are loaded, the list's data is undefined, which `FlatList` treats as empty.
  // `NoTripsHere` therefore covers loading and failure as well as a list without trips.
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
      hasSafeArea
    >
      <FlatList
        data={trips?.[chosen.list]}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <TripCard trip={item} />}
        showsVerticalScrollIndicator={false}
        bounces={false}
        contentContainerStyle={styles.page}
        ListHeaderComponent={
          <View style={styles.sections}>
            <TopTrip hasFailed={areUnread} />
            <CreateNewtrip />
            <AddToWishlistComponent />
            {hasTrips && <TypeSelector typeData={lists} initial={chosen.id} onIndexChange={setChosen} />}
          </View>
        }
        ListEmptyComponent={
          <NoTripsHere
            status={hasTrips ? chosen.status : undefined}
            isKnown={isKnown}
            hasFailed={areUnread || isTopUnread}
          />
        }
      />
      <TripCreatedModal onGreeted={() => mayBeSilent().then(setNotiAlertCalled, () => {})} />
      <NotiAlertModal
        showNotiAlertModal={isNotiAlertCalled}
        setShowNotiAlertModal={setNotiAlertCalled}
        heading="Trip Spends"
        text="Trip Created for the month of Oct"
        subtext="Your budget for created trip is ₹40,000.00 "
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.m, paddingVertical: DIMENSIONS.SPACING.l },
  sections: { gap: DIMENSIONS.SPACING.l },
});
