import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { Trip } from './Trip';

interface MyTrips {
  /** Trip whose card the customer has tapped last. The trip's page shows this data until the details are loaded. */
  selectedTripData: Trip | null;
  /** True if a trip was created and "My Trips" hasn't shown the dialog about it yet. */
  isNewTripCreated: boolean;
  setSelectedTripData: (trip: Trip) => void;
  setNewTripCreated: (isCreated?: boolean) => void;
}

export const useMyTripsStore = createSessionStore<MyTrips>((set) => ({
  selectedTripData: null,
  isNewTripCreated: false,
  setSelectedTripData: (selectedTripData) => set({ selectedTripData }),
  setNewTripCreated: (isNewTripCreated = false) => set({ isNewTripCreated }),
}));
