/*
 * Shows a trip as a card with destination, travel style, status tag, dates and number of
 * passengers, leaving out facts that are unknown. A tap logs the action, stores the trip as the
 * selected one and opens its page. The labels and the tag come from `tripLabels`, so the card
 * itself has no rules about statuses. While loading it shows a skeleton, and without a trip it
 * shows nothing.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { formatDateToDayOfMonthAndMonthName } from '../../../core/helpers/dates';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logTripAction } from '../logTripAction';
import type { Trip, TripDetails } from './Trip';
import { tripStyleEnum, tripsTagData } from './tripLabels';
import { useMyTripsStore } from './useMyTripsStore';

interface TripCardProps {
  /**
   * The id is optional, because a newly created trip may come back without one. Such a trip can be
   * shown but not opened.
   */
  trip?: TripDetails & Partial<Trip>;
  isLoading?: boolean;
  /** True on the trip's own page, where a tap on the card does nothing. */
  touchDisabled?: boolean;
}

export function TripCard({ trip, isLoading = false, touchDisabled = false }: TripCardProps) {
  const navigation = useNavigation();
  // The card is used on several pages, so the log entry takes its page name from the current
  // route.
  const pageName = useRoute().name;
  // Loading takes precedence over a trip that is already there. Both early returns come after the
  // hooks, which must run on every render.
  if (isLoading) return <Skeleton style={styles.placeholder} />;
  if (!trip) return null;

  const { id, status, startDate, endDate, passengerCount } = trip;
  const open = () => {
    // Without an id there is no page to open, so the tap is neither logged nor stored.
    if (!id) return;
    logTripAction(pageName, 'TripCardClick');
    // Stored before navigating, so the selected trip is already in place when the next page
    // mounts. Adding `id` again gives TypeScript the proof that it is defined, which a full `Trip`
    // needs.
    useMyTripsStore.getState().setSelectedTripData({ ...trip, id });
    navigation.navigate('TripDetails', { tripId: id });
  };
  // Undefined for an unknown status, in which case the card has no tag.
  const tag = tripsTagData(status, startDate);
  // Missing days are dropped, so the separator appears only between two dates. With just a start
  // date, the list has one entry and `join` adds nothing.
  const dates = [startDate, endDate].flatMap((day) => (day ? formatDateToDayOfMonthAndMonthName(day) : []));
  return (
    <Touchable
      onPress={open}
      disabled={touchDisabled}
      role={touchDisabled ? 'none' : 'button'}
      style={styles.card}
    >
      <View style={styles.row}>
        <View style={styles.texts}>
          <VynText size="r" fontStyle="bold" textAlign="left" numberOfLines={2}>
            {trip.destination?.name ?? 'Your trip'}
          </VynText>
          <VynText size="xxs" fontStyle="semiBold" color="inactive" textAlign="left">
            {tripStyleEnum(trip.style)}
          </VynText>
        </View>
        {tag && (
          <View style={[styles.tag, { backgroundColor: tag.backgroundColor }]}>
            <Icon name={tag.icon} size={14} color={THEME.text_white} />
            <VynText size="xxs" fontStyle="bold" color="white">
              {tag.text}
            </VynText>
          </View>
        )}
      </View>
      <View style={styles.row}>
        {dates.length > 0 && <Fact icon="calendar-today" text={dates.join('  -  ')} />}
        {passengerCount !== undefined && <Fact icon="group" text={String(passengerCount)} />}
      </View>
    </Touchable>
  );
}

/**
 * An icon with a short text. The text must be a string, so the card converts the number of
 * passengers first.
 */
const Fact = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.fact}>
    <Icon name={icon} size={16} color={THEME.text_gray} />
    <VynText size="xxs" fontStyle="bold">
      {text}
    </VynText>
  </View>
);

/**
 * The skeleton has the card's width and corner radius, so the layout changes little when the trip
 * arrives. `PANEL_STYLE` is spread last in `card` and wins over the values before it.
 */
const styles = StyleSheet.create({
  placeholder: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: 120,
    alignSelf: 'center',
    borderRadius: PANEL_STYLE.borderRadius,
  },
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  fact: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
});
