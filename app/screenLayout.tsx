import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TitledPage } from '../ui/headers/PageTitle';
import { ScreenBoundary } from './ScreenBoundary';

export interface LaidOutScreen {
  route: RouteProp<ParamListBase>;
  children: ReactNode;
}

/** Wraps every screen of a navigator. Pass this function to each navigator. */
export const screenLayout = ({ route, children }: LaidOutScreen) => (
  // Limits the screen to the height of the window, because in a browser a stack's card would grow with its content.
  <View style={StyleSheet.absoluteFill}>
    {/* Passes the page's title to the header, because a header above top tabs is rendered outside of the page. */}
    <TitledPage>
      <ScreenBoundary routeName={route.name}>{children}</ScreenBoundary>
    </TitledPage>
  </View>
);
