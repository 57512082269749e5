import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { Destination } from './Destination';

interface TopDestination {
  /** Destination whose page is open. Null until the customer has opened a destination. */
  currentSelectedDestination: Destination | null;
  /** Number of all travellers. The name is misleading: the customer is included. */
  coTravellers: number;
  numOfDays: number;
  setCurrentSelectedDestination: (destination: Destination) => void;
  setCoTravellers: (coTravellers: number) => void;
  setNumOfDays: (numOfDays: number) => void;
}

const usual = { coTravellers: 2, numOfDays: 10 };

export const useTopDestinationStore = createSessionStore<TopDestination>((set) => ({
  currentSelectedDestination: null,
  ...usual,
  setCurrentSelectedDestination: (destination) =>
    set({
      currentSelectedDestination: destination,
      coTravellers: destination.passengerCount ?? usual.coTravellers,
      numOfDays: destination.dayCount ?? usual.numOfDays,
    }),
  setCoTravellers: (coTravellers) => set({ coTravellers }),
  setNumOfDays: (numOfDays) => set({ numOfDays }),
}));
