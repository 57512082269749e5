import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { TripCard } from '../trip/TripCard';
import { refreshTrips, topTrip } from '../trip/tripQueries';

interface TopTripProps {
  /** The lists of trips stand on the same page, and one message is enough for both. */
  hasFailed?: boolean;
}

/** The trip that matters most now, or nothing for whoever has none. */
export function TopTrip({ hasFailed = false }: TopTripProps) {
  const { data: trip, hasFailed: isUnread } = topTrip.use();
  const isMissing = hasFailed || isUnread;
  if (trip === null && !isMissing) return null;
  return (
    <QueryContent
      what="your trips"
      hasFailed={isMissing}
      onRetry={refreshTrips}
      placeholder={<TripCard isLoading />}
    >
      {trip && <TripCard trip={trip} />}
    </QueryContent>
  );
}
