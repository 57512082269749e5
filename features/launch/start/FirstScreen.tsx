/*
 * Shows the logo and an animation while a `Launch` object, created once per mount, does the work
 * of starting the app. On mounting, an effect sets up screen protection, the update check,
 * notifications and call detection; analytics run again with each focus. `useVisit` connects the
 * page with the `Launch` object and tells it when the start is slow, which adds a message and a
 * button to the page.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { notifications } from '../../../platform/notifications';
import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';
import { ScreenRecordGuard } from '../../../shared/launch/guards/ScreenRecordGuard';
import { processCallDetection } from '../../../shared/launch/guards/useCallStateStore';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { BasicScreen } from '../../../ui/BasicScreen';
import { QuorvelLogo } from '../../../ui/branding/QuorvelLogo';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { askPermissionForNotification } from './askPermissionForNotification';
import { initAppsFlyerSDK } from './initAppsFlyerSDK';
import { Launch } from './Launch';
import { LaunchAnimation } from './LaunchAnimation';
import { registerNotificationKinds } from './notificationKinds';
import { useVisit } from './useVisit';

const pageName = 'Page_FirstScreen';

/**
 * Stores the Android version in the session. Call this function before the first render, because some Android versions
 * need other text styles.
 */
function storeAndroidVersion() {
  if (os.name === 'android') GLOBAL_DATA.apiLevel = shell.release();
}

async function prepareNotifications(): Promise<void> {
  try {
    // The result isn't awaited, so the notification kinds are registered without waiting for the
    // customer's answer. The calls after it run in order: if registering fails, the AppsFlyer SDK
    // isn't started and the badge on iOS stays as it is.
    if (os.name === 'android') askPermissionForNotification();
    await registerNotificationKinds();
    initAppsFlyerSDK();
    if (os.name === 'ios') await notifications.setBadge(0);
  } catch (error) {
    EventLogger.errorEvent({ pageName: 'FirstScreen', methodName: 'componentDidMount', error });
  }
}

/**
 * First page of the app, which also opens after a logout or an expired session. The page stays mounted below all
 * others, so its listeners work as long as the app runs.
 */
export default function FirstScreen() {
  const navigation = useNavigation();
  // The function passed to `useState` runs only for the first render. This keeps one `Launch` for
  // as long as the page is mounted, and the Android version is stored before the children are
  // rendered.
  const [launch] = useState(() => {
    storeAndroidVersion();
    return new Launch(navigation);
  });

  useEffect(() => {
    const isAndroid = os.name === 'android';
    ScreenRecordGuard.forbidScreenRecord();
    if (isAndroid) launch.checkForUpdate();
    prepareNotifications();
    // `launch` never changes, so the effect runs once per mount. What `processCallDetection`
    // returns serves as the cleanup function of the effect; iOS has none.
    return isAndroid ? processCallDetection() : undefined;
  }, [launch]);

  // Not part of the effect above, because the page stays mounted: a return to it after a logout
  // has to count as a new view.
  useFocusEffect(() => {
    analytics.event(pageName);
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: pageName });
    postHogCapture.screen({ pageName });
  });
  const { isSlow, tryAgain } = useVisit(launch);

  // `onBackPress` returns true, which in React Native means that the back button has been handled,
  // so it doesn't leave the page.
  return (
    <BasicScreen
      navigation={navigation}
      onBackPress={() => true}
      barStyle="light-content"
      statusBgColor={THEME.bg_black}
      screenBgColor={THEME.bg_black}
    >
      <View style={styles.logo}>
        <QuorvelLogo
          logoColor="white"
          brandLogoSize={{ width: SCREEN_WIDTH * 0.3, height: SCREEN_HEIGHT * 0.3 }}
        />
      </View>
      {isSlow && (
        <View style={styles.slow}>
          <AnnouncedText color="white">Quorvel is taking longer than usual to open.</AnnouncedText>
          <VynButton text="Try again" type={VynButtonTypes.ACTIVE} onPress={tryAgain} />
        </View>
      )}
      <View style={styles.band}>
        <LaunchAnimation />
      </View>
    </BasicScreen>
  );
}

/**
 * The band is positioned absolutely and takes up no space in the layout. The slow message
 * therefore adds the same height to its bottom padding: on a screen with a height of 800, the band
 * covers the lowest 80, and the button ends above it.
 */
const BAND = SCREEN_HEIGHT * 0.1;

const styles = StyleSheet.create({
  logo: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  slow: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingBottom: BAND + DIMENSIONS.SPACING.l },
  band: {
    position: 'absolute',
    bottom: 0,
    width: SCREEN_WIDTH,
    height: BAND,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
