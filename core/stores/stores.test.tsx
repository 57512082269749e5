/*
 * Checks two kinds of store: one that lives in a `Provider` inside a screen, and one that is read
 * here without any component. The first test works through presses: each press dispatches, and the
 * next draw binds the actions to the new state. The second test calls the actions directly and
 * ends the session last, because that clears what the earlier steps built up.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type Dispatch, useContext } from 'react';
import { Text } from 'react-native';
import { endSession } from '../session/endSession';
import { createContextStore } from './createContextStore';
import { createStore } from './createStore';
import { createMethods, multiStateChange, stateChangeOf } from './storeHelpers';

test('a tree of screens sees new state and fresh actions after each dispatch', () => {
  type Add = { by: number };
  const { Context, Provider } = createContextStore(
    (count: number, { by }: Add) => count + by,
    {
      // `count` is the state of the draw that made this action. A press at 1 adds 1 and gives 2,
      // then a press at 2 adds 2 and gives 4. An action kept from the first draw would add 1 again
      // and give 3.
      double: (dispatch: Dispatch<Add>, _navigation: unknown, count: number) => () => dispatch({ by: count }),
    },
    1,
  );
  function Counter() {
    const { state, double } = useContext(Context);
    return <Text onPress={double}>{state}</Text>;
  }
  const Stack = createStackNavigator();
  const CounterScreen = () => (
    <Provider>
      <Counter />
    </Provider>
  );
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Counter" component={CounterScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByText('1'));
  fireEvent.press(screen.getByText('2'));
  expect(screen.getByText('4')).toBeTruthy();
});

interface Cards {
  names: string[];
  isLoading: boolean;
  stateChangeOf: (changes: Partial<Cards>, changedInPlace?: boolean) => void;
  addTo: (changes: { names?: string[] }) => void;
}

test('a store of the whole app tells its readers of changes and starts anew after the session', () => {
  const useCards = createStore<Cards>((set, get) => ({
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
  names.push('Virtual');
  // The `push` above changed the stored array itself. Without `true` the same array would be saved
  // again, and the check with `not.toBe(names)` would fail.
  change({ names }, true);
  expect(useCards.getState().names).toEqual(['Metal', 'Plastic', 'Virtual']);
  expect(useCards.getState().names).not.toBe(names);

  endSession();
  expect(useCards.getState()).toMatchObject({ names: [], isLoading: false });
});
