import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TitledPage } from '../ui/headers/PageTitle';
import { ScreenBoundary } from './ScreenBoundary';

export interface LaidOutScreen {
  route: RouteProp<ParamListBase>;
  children: ReactNode;
}

/** Given once to each navigator, it wraps every screen. */
export const screenLayout = ({ route, children }: LaidOutScreen) => (
  // In a browser a stack's card grows with its content; a screen is as high as the window and scrolls inside.
  <View style={StyleSheet.absoluteFill}>
    {/* For the head of pages under tabs, which stands in none of them. */}
    <TitledPage>
      <ScreenBoundary routeName={route.name}>{children}</ScreenBoundary>
    </TitledPage>
  </View>
);
