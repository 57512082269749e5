/*
 * Tests a context store through a rendered counter, and `changeState` as a plain function. The
 * counter sits inside a navigator because the `Provider` calls `useNavigation` when it binds the
 * actions. Each press dispatches to the reducer, and the next render binds the actions to the new
 * state.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type Dispatch, useContext } from 'react';
import { Text } from 'react-native';
import { changeState, createContextStore } from './contextStores';

test('the actions of a context store always use the newest state', () => {
  type Add = { by: number };
  const { Context, Provider } = createContextStore(
    (count: number, { by }: Add) => count + by,
    {
      // `count` is the state at the time of binding, so the first press adds 1 to 1.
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
  // An action still bound to the first state would add 1 here and show 3 instead of 4.
  fireEvent.press(screen.getByText('2'));
  expect(screen.getByText('4')).toBeTruthy();
});

test('`changeState` of a context store changes only the given values', () => {
  const state = () => ({ filter: { from: 'May', to: 'June' }, count: 1 });
  const before = state();
  expect(changeState(before, { stateToChange: { count: 2 } })).toEqual({ ...state(), count: 2 });
  expect(changeState(before, { stateOf: 'filter', stateToChange: { to: 'July' } })).toEqual({
    ...state(),
    filter: { from: 'May', to: 'July' },
  });
  // Fails if `changeState` writes into the old state or its nested `filter`.
  expect(before).toEqual(state());
});
