/*
 * Draws the drawer that warns about screen-recording apps and leaves every decision to the
 * controller hook. The hook supplies the list of apps and the current state from a shared store,
 * and the drawer is open only while that state is INSTALLED. The buttons don't close the drawer
 * themselves: skipping changes the state in the store, which hides the drawer and also makes the
 * hook call `onSuccessCheck`. A press on a row leaves the app for the phone's settings, and coming
 * back from the background starts a new check.
 */
import { memo } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { toast } from '../../../platform/toast';
import { ScreenRecordGuard } from '../../../shared/launch/guards/ScreenRecordGuard';
import { Touchable } from '../../../ui/buttons/Touchable';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { usePreventionModalController } from './usePreventionModalController';
import { type HarmfulApp, PreventModalState } from './usePreventionStore';

interface PreventionModelProps {
  /** Called if no app can record the screen, or after the customer has skipped the warning. */
  onSuccessCheck?: () => void;
}

/** Warns the customer about installed apps that can record the screen. The warning covers every page. */
export const PreventionModel = memo(function PreventionModel({ onSuccessCheck }: PreventionModelProps) {
  // `installedApps` can be empty while the state is INSTALLED, because a list that can't be
  // converted becomes []. The drawer then still opens, with its text and buttons but without rows.
  const { installedApps, preventionModalState, handleSkip, handleClose } = usePreventionModalController({
    onSuccessCheck,
  });

  // Closing the drawer through `closeModal` counts as a skip, so it logs the same action and lets
  // the launch continue just like "Skip to login". The index in each row's key keeps two apps with
  // the same name apart.
  return (
    <Drawer
      isVisible={preventionModalState === PreventModalState.INSTALLED}
      covers="everyPage"
      closeModal={handleSkip}
      isSwipeable={false}
      propagateSwipe
      label="Important Notice"
    >
      <DrawerMarker />
      <View style={styles.content}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Important Notice
        </VynText>
        <VynText size="xs" color={THEME.text_body_main} style={styles.text}>
          A screen sharing app or app with possible malware is installed in your device. Avoid using financial
          apps during these sessions.
        </VynText>
        <VynText size="m" fontStyle="bold" textAlign="left">
          Installed App
        </VynText>
        <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
          {installedApps.map((app, index) => (
            <InstalledApp key={`ScreenRecordingApp_${app.appName}_${index}`} {...app} />
          ))}
        </ScrollView>
        <VynButton
          text="Close Quorvel App"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={handleClose}
        />
        <UnderlineButton text="Skip to login" btnStyle={styles.skip} onPress={handleSkip} />
      </View>
    </Drawer>
  );
});

/**
 * Shows an app that can record the screen. A press opens the app's page in the phone's settings, where the customer can
 * uninstall it.
 */
function InstalledApp({ appName = '', appLogo, appId }: HarmfulApp) {
  // The launch can reject, and the toast is then the only sign that the press was noticed. The
  // warning itself stays open.
  const openSettings = () =>
    ScreenRecordGuard.launchAppSetting(appId).catch(() => toast.show('Can not open the page', 'long'));
  return (
    <Touchable label={`Settings of ${appName}`} onPress={openSettings} style={styles.app}>
      <Image source={{ uri: `data:image/jpeg;base64,${appLogo}` }} style={styles.appLogo} />
      <VynText size="xxs" fontStyle="medium" textAlign="left" numberOfLines={2} style={styles.appName}>
        {appName}
      </VynText>
      <Icon name="chevron-right" size={20} color={THEME.text_black} />
    </Touchable>
  );
}

/**
 * The list scrolls beyond a height of 180, which keeps the buttons below it within reach. Five
 * rows of at least 44 already need 220, even before padding and gaps.
 */
const styles = StyleSheet.create({
  content: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 21 },
  list: {
    maxHeight: 180,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.light_gray_bg,
  },
  rows: { padding: DIMENSIONS.SPACING.sm, gap: DIMENSIONS.SPACING.s },
  skip: { alignSelf: 'center' },
  app: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: DIMENSIONS.SPACING.sm },
  appLogo: { width: 40, height: 40, borderRadius: 10, backgroundColor: THEME.bg_grey },
  appName: { flex: 1 },
});
