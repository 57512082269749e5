import { required } from '../../../core/errors/basicValidators';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { readBeforeSending, sendOnce } from '../../../core/requests/sendOnce';
import type { Budget } from '../trip/Budget';
import type { Place } from '../trip/Place';
import { type TripDetails, tripDetailsOf } from '../trip/Trip';
import { askOpenTrips, refreshTrips } from '../trip/tripQueries';
import { useMyTripsStore } from '../trip/useMyTripsStore';
import { HOME_ID, VynTripsApiService } from '../VynTripsApiService';
import { useTripCreationStore } from './useTripCreationStore';

interface NewTrip {
  destination: Place;
  startDate: string;
  endDate: string;
  passengerCount: number;
  style?: string;
  budget?: Budget;
}

const EXISTS = 'TRIP_EXISTS';

/** Returns the message for the customer if the backend has refused the trip. `code` is the backend's error code. */
const tripErrorEnum = (code: string | undefined): string =>
  code === EXISTS
    ? 'You already have a trip on these dates'
    : 'Something went wrong! Please try again later!';

const UNKNOWN =
  'We don’t know yet if your trip plan was created. Please check “My Trips” before you try again.';

/**
 * Finds the trip that was just created. The trip has the requested destination and dates, and its id isn't in `before`,
 * the ids of the trips that existed earlier.
 */
async function findTrip(wanted: NewTrip, before: readonly string[]): Promise<TripDetails | undefined> {
  const trips = await askOpenTrips();
  return trips.find(
    (trip) =>
      !before.includes(trip.id) &&
      trip.destination?.id === wanted.destination.id &&
      trip.startDate === wanted.startDate &&
      trip.endDate === wanted.endDate &&
      trip.passengerCount === wanted.passengerCount &&
      (!wanted.style || trip.style === wanted.style),
  );
}

function send({ destination, startDate, endDate, passengerCount, style }: NewTrip): Promise<TripDetails> {
  return new VynTripsApiService<TripDetails>(API_URLS.createNewTrip, {
    method: 'POST',
    body: {
      sourceLocationId: String(HOME_ID),
      destinationLocationId: destination.id,
      startDate,
      endDate,
      passengerCount,
      ...(style && { tripStyle: style }),
    },
    validator: (answer) => {
      const details = tripDetailsOf(answer);
      required(details.status, 'status');
      return { ...details, style: details.style ?? stringAt('purpose', answer) };
    },
    handleErrorResp: (answer, { status }) => {
      throw createQuorvelError(
        'The backend didn’t create the trip',
        services.VynTrips,
        errorNames.ValidatorFailed,
        {
          status,
          code: stringAt('error.code', answer),
        },
      );
    },
  }).sendRequest();
}

interface Creation {
  isMade: boolean;
  /** Message for the customer. Undefined if the trip was created. */
  error?: string;
}

/**
 * Creates a trip exactly once. If the backend's response is lost, the customer's list of trips shows whether the trip
 * was created.
 */
export async function createTrip(wanted: NewTrip): Promise<Creation> {
  const { destination, startDate, endDate, passengerCount, style } = wanted;
  let before: readonly string[] = [];
  const sent = await sendOnce({
    id: `trip ${[destination.id, startDate, endDate, passengerCount, style]}`,
    async send() {
      before = (await readBeforeSending(askOpenTrips)).map(({ id }) => id);
      return send(wanted);
    },
    find: () => findTrip(wanted, before),
    onEnd: refreshTrips,
    texts: {
      made: `Your trip plan for ${destination.name} has been created`,
      notMade: `We couldn’t create your trip plan for ${destination.name}`,
    },
  });
  if (sent.is === 'refused') {
    const code = stringAt('data.code', sent.error);
    return { isMade: false, error: isSessionExpired(sent.error) ? undefined : tripErrorEnum(code) };
  }
  if (sent.is === 'unknown') return { isMade: false, error: UNKNOWN };

  // Fields that are missing in the response keep the values that the customer has chosen.
  const told = Object.fromEntries(Object.entries(sent.made).filter(([, value]) => value !== undefined));
  useTripCreationStore.setState({ postTripCreationData: { status: 'UPCOMING', ...wanted, ...told } });
  useMyTripsStore.getState().setNewTripCreated(true);
  return { isMade: true };
}
