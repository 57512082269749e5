import { type ParamListBase, type RouteProp, useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TapShield } from '../ui/TapShield';
import { ScreenBoundary } from './ScreenBoundary';

export interface LaidOutScreen {
  route: RouteProp<ParamListBase>;
  children: ReactNode;
}

/** Given once to each navigator, it wraps every screen. */
export const screenLayout = ({ route, children }: LaidOutScreen) => (
  // In a browser a stack's card grows with its content; a screen is as high as the window and scrolls inside.
  <View style={StyleSheet.absoluteFill}>
    <ScreenBoundary routeName={route.name}>{children}</ScreenBoundary>
    <PageShield />
  </View>
);

/** Up whenever its page comes to the front, by whatever way. */
const PageShield = () => useIsFocused() && <TapShield />;
