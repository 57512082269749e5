import { createQuorvelError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { makeChange } from '../../../core/requests/makeChange';
import type { Budget } from '../trip/Budget';
import type { Place } from '../trip/Place';
import { type TripDetails, tripDetailsOf } from '../trip/Trip';
import { askOpenTrips, markTripsOld } from '../trip/tripReadings';
import { useMyTripsStore } from '../trip/useMyTripsStore';
import { HOME_ID, VynTripsApiService } from '../VynTripsApiService';
import { useTripCreationStore } from './useTripCreationStore';

export interface NewTrip {
  destination: Place;
  startDate: string;
  endDate: string;
  passengerCount: number;
  style?: string;
  budget?: Budget;
}

/** What the company means by the code with which it refuses a trip. */
export const tripErrorEnum = (code: string | undefined): string =>
  code === 'TRIP_EXISTS'
    ? 'You already have a trip on these dates'
    : 'Something went wrong! Please try again later!';

const UNKNOWN =
  'We don’t know yet whether your trip was created. Please look at “My Trips” before you try again.';

const send = ({ destination, startDate, endDate, passengerCount, style }: NewTrip): Promise<TripDetails> =>
  new VynTripsApiService(API_URLS.createNewTrip, {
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
      return { ...details, style: details.style ?? textAt('purpose', answer) };
    },
    handleErrorResp: (answer, { status }) => {
      const refusal = { status, code: textAt('error.code', answer) };
      throw createQuorvelError('No trip was made', services.VynTrips, errorNames.ValidatorFailed, refusal);
    },
  }).sendRequest();

const findTrip = async ({ destination, startDate, endDate }: NewTrip) =>
  (await askOpenTrips()).find(
    (trip) =>
      trip.destination?.id === destination.id && trip.startDate === startDate && trip.endDate === endDate,
  ) ?? null;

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
  markTripsOld();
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
