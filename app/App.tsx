import { useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { getRemoteConfigValues } from '../core/config/remoteConfigValues';
import { listenForLinks } from '../features/home/links/arrivingLinks';
import { SessionExpiryHost } from '../ui/SessionExpiryHost';
import { ToastHost } from '../ui/ToastHost';
import { SCREEN_WIDTH } from '../ui/theme/THEME';
import { useFonts } from '../ui/theme/useFonts';
import { AppContainer } from './AppContainer';

export function App() {
  const canDrawText = useFonts();
  useEffect(() => {
    getRemoteConfigValues();
  }, []);
  useEffect(listenForLinks, []);

  if (!canDrawText) return null;
  return (
    <SafeAreaProvider style={{ alignItems: 'center' }}>
      {/* A window wider than a phone shows the app in a column. */}
      <View style={{ flex: 1, width: SCREEN_WIDTH }}>
        <AppContainer />
        <SessionExpiryHost />
      </View>
      <ToastHost />
    </SafeAreaProvider>
  );
}
