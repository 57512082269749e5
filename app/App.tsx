import { useEffect } from 'react';
import { View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { getRemoteConfigValues } from '../core/config/remoteConfigValues';
import { SwipeToPayHost } from '../features/controls/approval/SwipeToPayHost';
import { PreventionModel } from '../features/launch/guards/PreventionModel';
import { listenToEntrances } from '../features/upi/listenToEntrances';
import { listenForLinks } from '../shared/links/arrivingLinks';
import { heard } from '../ui/buttons/taps';
import { NoNetworkHost } from '../ui/errorPages/NoNetworkHost';
import { SessionExpiryHost } from '../ui/errorPages/SessionExpiryHost';
import { ToastHost } from '../ui/ToastHost';
import { SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../ui/theme/THEME';
import { useFonts } from '../ui/theme/useFonts';
import { AppContainer } from './AppContainer';
import { LazySheets } from './LazySheets';

/**
 * Fallback for browsers, which report no safe area. Without these values, nothing is rendered until the safe area has
 * been measured.
 */
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: SCREEN_WIDTH, height: SCREEN_HEIGHT },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export function App() {
  const canDrawText = useFonts();
  useEffect(() => {
    getRemoteConfigValues();
  }, []);
  useEffect(listenForLinks, []);
  useEffect(listenToEntrances, []);

  if (!canDrawText) return null;
  return (
    <SafeAreaProvider
      initialMetrics={metrics}
      style={{ alignItems: 'center', backgroundColor: THEME.bg_white }}
    >
      {/* If the window is wider than a phone, the app is a centered column. */}
      <View {...heard} style={{ flex: 1, width: SCREEN_WIDTH }}>
        <AppContainer />
        {/*
         * Warns about apps that can record the screen. The warning isn't part of the launch screen, because Android
         * would close it when the next page opens.
         */}
        <PreventionModel />
        <SwipeToPayHost />
        <LazySheets />
        <SessionExpiryHost />
        <NoNetworkHost />
      </View>
      <ToastHost />
    </SafeAreaProvider>
  );
}
