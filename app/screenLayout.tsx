import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TitledPage } from '../ui/headers/PageTitle';
import { ScreenBoundary } from './ScreenBoundary';

export interface LaidOutScreen {
  route: RouteProp<ParamListBase>;
  children: ReactNode;
}

/**
 * Layout around every page: an error boundary and the title for the header. Pass this function to each navigator as
 * `screenLayout`.
 */
export const screenLayout = ({ route, children }: LaidOutScreen) => (
  // Limits the page to the height of the window. In a browser, the page would grow with its content otherwise.
  <View style={StyleSheet.absoluteFill}>
    {/* Passes the page's title to the header, because a header above top tabs is rendered outside of the page. */}
    <TitledPage>
      <ScreenBoundary routeName={route.name}>{children}</ScreenBoundary>
    </TitledPage>
  </View>
);
