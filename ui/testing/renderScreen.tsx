import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { setRoutePaths } from '../../core/navigation/navigate';
import { type ScreenNavigation, useNavigation } from '../../core/navigation/useNavigation';
import { shell } from '../../platform/shell';
import { VynText } from '../VynText';

const Stack = createStackNavigator();

/**
 * Renders a page for a unit test, above a home page with the text "home". The launch screen shows the text "first", and
 * each route in `others` shows its own name.
 *
 * Returns the navigation object of the home page, and `pressBack`, which presses Android's back key and returns true if
 * a page has handled the key.
 */
export function renderScreen(Page: ComponentType, params?: object, others: readonly string[] = []) {
  const routes = ['HomeScreen', 'FirstScreen', 'StatusScreen', ...others];
  setRoutePaths(Object.fromEntries(routes.map((name) => [name, [name]])));

  let backHandlers: (() => boolean)[] = [];
  jest.spyOn(shell, 'onBackKey').mockImplementation((handler) => {
    backHandlers.push(handler);
    return () => {
      backHandlers = backHandlers.filter((other) => other !== handler);
    };
  });

  const opened = { navigation: undefined as unknown as ScreenNavigation, pressBack };
  function pressBack(): boolean {
    let isTaken = false;
    act(() => {
      isTaken = [...backHandlers].reverse().some((handler) => handler());
    });
    return isTaken;
  }

  function Home() {
    opened.navigation = useNavigation();
    return <VynText>home</VynText>;
  }

  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
        <Stack.Screen name="HomeScreen" component={Home} />
        <Stack.Screen name="FirstScreen">{() => <VynText>first</VynText>}</Stack.Screen>
        {others.map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => <VynText>{name}</VynText>}
          </Stack.Screen>
        ))}
        <Stack.Screen name="StatusScreen" initialParams={params}>
          {() => <Page />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => opened.navigation.push('StatusScreen'));
  return opened;
}
