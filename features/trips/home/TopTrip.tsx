import { Reading } from '../../../ui/placeholders/Reading';
import { TripCard } from '../trip/TripCard';
import { customerTrips, markTripsOld, topTrip } from '../trip/tripReadings';

interface TopTripProps {
  /** The lists of trips stand on the same page, and one message is enough for both. */
  hasFailed?: boolean;
}

/** The trip that matters most now, or nothing for who has none. */
export function TopTrip({ hasFailed = false }: TopTripProps) {
  const { data: trip, hasFailed: isUnread } = topTrip.use();
  const retry = () => {
    markTripsOld();
    topTrip.refresh();
    if (hasFailed) customerTrips.refresh();
  };
  const isMissing = hasFailed || isUnread;
  if (trip === null && !isMissing) return null;
  return (
    <Reading what="your trips" hasFailed={isMissing} onRetry={retry} placeholder={<TripCard isLoading />}>
      {trip && <TripCard trip={trip} />}
    </Reading>
  );
}
