import { type ParamListBase, type RouteProp, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type FeatureStack, notBuiltYet, pageOf, type RouteEntry } from '../core/navigation/Routes';
import { TransitionConfiguration, VynStoreProductTransition } from '../ui/navigation/transitions';
import { lazyScreen } from './lazyScreen';
import { ScreenBoundary } from './ScreenBoundary';

const NotBuiltYet = lazyScreen(() => import('./NotBuiltYet'));

/** The component of a route: a screen whose code loads when it is first opened, or a stack of such. */
export function screenOf(entry: RouteEntry): ComponentType {
  const page = pageOf(entry);
  if (page === notBuiltYet) return NotBuiltYet;
  return typeof page === 'function' ? lazyScreen(page) : stackOf(page);
}

/** Given once to each navigator, it wraps every screen. */
export const screenLayout = ({
  route,
  children,
}: {
  route: RouteProp<ParamListBase>;
  children: ReactNode;
}) => (
  // In a browser a stack's card grows with its content; a screen is as high as the window and scrolls inside.
  <View style={StyleSheet.absoluteFill}>
    <ScreenBoundary routeName={route.name}>{children}</ScreenBoundary>
  </View>
);

function stackOf({ screens, transition }: FeatureStack): ComponentType {
  const Stack = createStackNavigator();
  const options = transition === 'fade' ? VynStoreProductTransition() : TransitionConfiguration();
  const components = Object.entries(screens).map(([name, entry]) => [name, screenOf(entry)] as const);
  return function FeatureStackNavigator() {
    const params: object = useRoute().params ?? {};
    // Opened by its own name the stack hands its parameters to its first screen.
    const initialParams = 'screen' in params ? undefined : params;
    return (
      <Stack.Navigator screenLayout={screenLayout} screenOptions={options}>
        {components.map(([name, component], index) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            initialParams={index === 0 ? initialParams : undefined}
          />
        ))}
      </Stack.Navigator>
    );
  };
}
