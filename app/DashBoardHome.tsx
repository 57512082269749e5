/*
 * Builds the bottom tab navigator from `tabRoutes` and draws its bar with `NewTabBar`, whose
 * presses come back as calls to `navigate`. The screens and listeners are prepared once, when the
 * module loads.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useOnForeground } from '../core/helpers/useOnForeground';
import { NewTabBar } from '../features/home/tabBar/NewTabBar';
import { refetchStaleBill } from '../shared/cardBill/refetchBill';
import { returnToFirstTab } from './returnToFirstTab';
import { tabRoutes } from './routeTable';
import { screenLayout } from './screenLayout';
import { screenOf } from './screenOf';

const Tab = createBottomTabNavigator();
/**
 * Computed outside the component, because a component type that changed between renders would make
 * React remount the tab and lose its state.
 */
const tabs = tabRoutes.map(([name, entry]) => [name, screenOf(entry)] as const);
/**
 * `popToTopOnBlur` only pops stacks, so top tab bars inside a main tab need these listeners.
 */
const listeners = returnToFirstTab(tabRoutes);

/** Navigator of the five main tabs. When the customer leaves a tab, the tab returns to its first page. */
export default function DashBoardHome() {
  useOnForeground(refetchStaleBill);
  return (
    <Tab.Navigator
      tabBar={({ state, navigation }) => (
        <NewTabBar
          state={state}
          onTabPress={({ route }) => navigation.navigate(route.name)}
          isInFront={navigation.isFocused}
        />
      )}
      screenLayout={screenLayout}
      screenListeners={listeners}
      screenOptions={{ headerShown: false, popToTopOnBlur: true, tabBarShowLabel: false }}
    >
      {tabs.map(([name, component]) => (
        <Tab.Screen key={name} name={name} component={component} />
      ))}
    </Tab.Navigator>
  );
}
