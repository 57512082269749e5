import { type ParamListBase, type RouteProp, useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteName } from '../core/navigation/Routes';
import { TitledPage } from '../ui/headers/PageTitle';
import { TapShield } from '../ui/TapShield';
import { ScreenBoundary } from './ScreenBoundary';

export interface LaidOutScreen {
  route: RouteProp<ParamListBase>;
  children: ReactNode;
}

/** On its own keys a PIN is typed as soon as they show. */
const PIN_PAGE: RouteName = 'AppPinLogin';

/** Given once to each navigator, it wraps every screen. */
export const screenLayout = ({ route, children }: LaidOutScreen) => (
  // In a browser a stack's card grows with its content; a screen is as high as the window and scrolls inside.
  <View style={StyleSheet.absoluteFill}>
    {/* For the head of pages under tabs, which stands in none of them. */}
    <TitledPage>
      <ScreenBoundary routeName={route.name}>{children}</ScreenBoundary>
    </TitledPage>
    {route.name !== PIN_PAGE && <PageShield />}
  </View>
);

/** Up whenever its page comes to the front, by whatever way. */
const PageShield = () => useIsFocused() && <TapShield />;
