import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { TripCard } from '../trip/TripCard';
import { refreshTrips, topTrip } from '../trip/tripQueries';

interface TopTripProps {
  /**
   * True if the other trips on the page couldn't be loaded. `TopTrip` then shows an error message for the whole page,
   * even if its own request has succeeded.
   */
  hasFailed?: boolean;
}

/** Shows the customer's most relevant trip. Renders nothing if the customer has no trips. */
export function TopTrip({ hasFailed = false }: TopTripProps) {
  const { data: trip, hasFailed: isUnread } = topTrip.useData();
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
