import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { Trip } from './Trip';

interface MyTrips {
  /** Whose card was pressed: its page has that to show while it asks for the rest. */
  selectedTripData: Trip | null;
  /** A trip was made that "My Trips" hasn't greeted yet. */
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
