import { needed } from '../../../core/errors/basicValidators';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { makeChange } from '../../../core/requests/makeChange';
import type { Budget } from '../trip/Budget';
import type { Place } from '../trip/Place';
import { type TripDetails, tripDetailsOf } from '../trip/Trip';
import { askOpenTrips, refreshTrips } from '../trip/tripReadings';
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

/** What the company means by the code with which it refuses a trip. */
const tripErrorEnum = (code: string | undefined): string =>
  code === EXISTS
    ? 'You already have a trip on these dates'
    : 'Something went wrong! Please try again later!';

const UNKNOWN =
  'We don’t know yet whether your trip was created. Please look at “My Trips” before you try again.';

/** The one of the customer's trips that is just as it was asked for. */
const findTrip = async ({ destination, startDate, endDate, passengerCount }: NewTrip) =>
  (await askOpenTrips()).find(
    (trip) =>
      trip.destination?.id === destination.id &&
      trip.startDate === startDate &&
      trip.endDate === endDate &&
      trip.passengerCount === passengerCount,
  ) ?? null;

function send(wanted: NewTrip): Promise<TripDetails> {
  const { destination, startDate, endDate, passengerCount, style } = wanted;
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
      needed(details.status, 'status');
      return { ...details, style: details.style ?? textAt('purpose', answer) };
    },
    async handleErrorResp(answer, { status }) {
      const code = textAt('error.code', answer);
      // Where the line breaks, the phone itself may send a request twice: then the trip is there already.
      const made = code === EXISTS ? await findTrip(wanted).catch(() => null) : null;
      if (made) return made;
      throw createQuorvelError('No trip was made', services.VynTrips, errorNames.ValidatorFailed, {
        status,
        code,
      });
    },
  }).sendRequest();
}

interface Creation {
  isMade: boolean;
  /** Why there is no trip. */
  error?: string;
}

/** Makes the trip, once: after a lost answer the customer's trips tell. */
export async function createTrip(wanted: NewTrip): Promise<Creation> {
  const outcome = await makeChange(
    () => send(wanted),
    () => findTrip(wanted),
  );
  refreshTrips();
  if (outcome.is === 'refused')
    return {
      isMade: false,
      error: isSessionExpired(outcome.error) ? undefined : tripErrorEnum(textAt('data.code', outcome.error)),
    };
  const made = outcome.is === 'made' ? outcome.answer : outcome.holds;
  if (!made) return { isMade: false, error: made === null ? tripErrorEnum(undefined) : UNKNOWN };

  // What the company leaves out is as it was asked for.
  const told = Object.fromEntries(Object.entries(made).filter(([, value]) => value !== undefined));
  useTripCreationStore.setState({ postTripCreationData: { status: 'UPCOMING', ...wanted, ...told } });
  useMyTripsStore.getState().setNewTripCreated(true);
  return { isMade: true };
}
