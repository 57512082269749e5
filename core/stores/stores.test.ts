/*
 * Takes one store through append, replace, change in place and the end of the session. Each step
 * builds on the state that the step before it left, so their order matters.
 */
import { endSession } from '../session/endSession';
import { createSessionStore } from './createSessionStore';
import { createMethods, multiStateChange, stateChangeOf } from './storeHelpers';

interface Cards {
  names: string[];
  isLoading: boolean;
  stateChangeOf: (changes: Partial<Cards>, changedInPlace?: boolean) => void;
  addTo: (changes: { names?: string[] }) => void;
}

test('a store created with `createSessionStore` is reset when the session ends', () => {
  const useCards = createSessionStore<Cards>((set, get) => ({
    names: [],
    isLoading: false,
    ...createMethods({ set, get }, { stateChangeOf: stateChangeOf<Cards>, addTo: multiStateChange<Cards> }),
  }));
  const { addTo, stateChangeOf: change } = useCards.getState();

  addTo({ names: ['Metal'] });
  addTo({ names: ['Plastic'] });
  change({ isLoading: true });
  expect(useCards.getState()).toMatchObject({ names: ['Metal', 'Plastic'], isLoading: true });

  const { names } = useCards.getState();
  // This changes the very array that the store holds. Passing `true` in the next call makes the
  // store save a copy, so the content is equal but the object is new.
  names.push('Virtual');
  change({ names }, true);
  expect(useCards.getState().names).toEqual(['Metal', 'Plastic', 'Virtual']);
  expect(useCards.getState().names).not.toBe(names);

  endSession();
  expect(useCards.getState()).toMatchObject({ names: [], isLoading: false });
});
