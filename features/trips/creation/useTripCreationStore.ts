import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { TripDates } from '../fields/tripDates';
import type { Place } from '../trip/Place';
import type { TripDetails } from '../trip/Trip';

interface TripCreation extends TripDates {
  destinationSelected: Place | null;
  coTravellersCount: number;
  /** Travel style that the customer has chosen, such as "LUXURY". */
  tripStyle: string | null;
  /** Trip as the backend has stored it. Null before the customer has created the trip. */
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

/** Everything that the customer has chosen for the new trip so far. All steps of creating a trip use this store. */
export const useTripCreationStore = createSessionStore<TripCreation>(() => empty);

/** Clears the store for a new trip. `known` contains what the customer has already chosen on another page. */
export const resetTripData = (
  known: Partial<Pick<TripCreation, 'destinationSelected' | 'coTravellersCount'>> = {},
): void => useTripCreationStore.setState({ ...empty, ...known });
