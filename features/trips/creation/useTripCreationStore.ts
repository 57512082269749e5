import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { TripDates } from '../fields/tripDates';
import type { Place } from '../trip/Place';
import type { TripDetails } from '../trip/Trip';

interface TripCreation extends TripDates {
  destinationSelected: Place | null;
  coTravellersCount: number;
  /** Its budget is looked up among the suggestions for this very trip. */
  tripStyle: string | null;
  /** The trip that came of it, with the budget under which it was made. */
  postTripCreationData: TripDetails | null;
}

const empty: TripCreation = {
  destinationSelected: null,
  startDate: null,
  endDate: null,
  coTravellersCount: 2,
  tripStyle: null,
  postTripCreationData: null,
};

/** The trip that is being created, for all its steps. */
export const useTripCreationStore = createSessionStore<TripCreation>(() => empty);

/** Another trip begins, with what is known of it already. */
export const resetTripData = (
  known: Partial<Pick<TripCreation, 'destinationSelected' | 'coTravellersCount'>> = {},
): void => useTripCreationStore.setState({ ...empty, ...known });
