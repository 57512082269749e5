import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { TripDates } from '../fields/tripDates';
import type { Place } from '../trip/Place';
import type { TripDetails } from '../trip/Trip';

interface TripCreation extends TripDates {
  destinationSelected: Place | null;
  coTravellersCount: number;
  /** Travel style, such as "LUXURY". Its budget is in the cost estimates for this trip. */
  tripStyle: string | null;
  /** Created trip with its budget. Null until the trip is created. */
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

/** Data of the trip that the customer is creating, shared by all steps. */
export const useTripCreationStore = createSessionStore<TripCreation>(() => empty);

/** Starts a new trip. `known` contains the values that are already chosen. */
export const resetTripData = (
  known: Partial<Pick<TripCreation, 'destinationSelected' | 'coTravellersCount'>> = {},
): void => useTripCreationStore.setState({ ...empty, ...known });
