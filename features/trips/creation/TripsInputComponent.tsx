/*
 * Lays out the choices for the new trip in two rows of fields, read directly from the creation
 * store. It writes nothing itself: a press on the travellers calls `changeTravellers`, and the new
 * count comes back through the store.
 */
import { formatDateToDayOfMonthAndMonthName } from '../../../core/helpers/dates';
import { FieldRow } from '../fields/FieldRow';
import { TripField } from '../fields/TripField';
import { tripStyleEnum } from '../trip/tripLabels';
import { useTripCreationStore } from './useTripCreationStore';

/**
 * Shows everything that the customer has chosen for the new trip. Only the number of travellers can still be changed
 * here.
 */
export function TripsInputComponent({ changeTravellers }: { changeTravellers: () => void }) {
  const { destinationSelected, startDate, endDate, coTravellersCount, tripStyle } = useTripCreationStore();
  // `flatMap` drops a missing date, because an empty array adds no element. Two dates are joined
  // by a dash, a single one stands without a dash, and no dates give an empty text.
  const dates = [startDate, endDate].flatMap((day) => (day ? formatDateToDayOfMonthAndMonthName(day) : []));
  return (
    <>
      <FieldRow>
        <TripField label="Going to" icon="location-on" value={destinationSelected?.name} />
        <TripField
          label="Travellers"
          icon="group"
          value={String(coTravellersCount)}
          onPress={changeTravellers}
        />
      </FieldRow>
      <FieldRow>
        <TripField label="Dates" icon="calendar-today" value={dates.join(' - ')} />
        <TripField label="Travel style" icon="star" value={tripStyleEnum(tripStyle ?? undefined)} />
      </FieldRow>
    </>
  );
}
