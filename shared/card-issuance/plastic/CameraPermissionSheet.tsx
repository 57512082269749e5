/*
 * Shows a sheet with a heading, a camera icon, a short reason and one button. The parent holds the
 * visibility. A press on the button logs the action, closes the sheet and then hands over to
 * `requestOrOpenSettings`.
 */
import { StyleSheet, View } from 'react-native';
import { requestOrOpenSettings } from '../../../core/helpers/requestOrOpenSettings';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { analytics } from '../../../platform/analytics';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { DIMENSIONS, MODAL, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';

interface CameraPermissionSheetProps {
  isVisible: boolean;
  /**
   * Must make the parent set `isVisible` to false. It runs when the customer dismisses the sheet
   * and also when they press the button, so it doesn't tell whether they agreed to grant the
   * permission.
   */
  onClose: () => void;
}

/** Explains why the app needs the camera. Its button requests the permission again or opens the phone's settings. */
export function CameraPermissionSheet({ isVisible, onClose }: CameraPermissionSheetProps) {
  // Added to the sheet's own bottom padding, so that the button stays clear of the system's area
  // at the bottom edge of the screen.
  const { bottom } = useInsets();
  const openSettings = () => {
    analytics.event('Action_ScanCardQR');
    amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { action_name: 'Page_CameraPermissionQRScan' });
    // Comes before the request, so that the parent can hide the sheet first and the customer
    // doesn't return from the settings to a sheet that is still open.
    onClose();
    // The outcome isn't passed on, so a parent that needs the camera has to check the permission
    // itself.
    requestOrOpenSettings('CAMERA');
  };
  return (
    <ModalLayer isVisible={isVisible} onClose={onClose} swipe="any" label="Camera permission needed">
      <View style={[MODAL.infoContainer, styles.sheet, { paddingBottom: DIMENSIONS.SPACING.l + bottom }]}>
        <DrawerMarker />
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          Camera permission needed
        </VynText>
        <View style={styles.camera}>
          <RoundIcon name="camera-alt" size={72} />
          <VynText fontStyle="semiBold">Camera</VynText>
        </View>
        <VynText color={THEME.text_body_main}>We need camera permission to scan QR image</VynText>
        <VynButton
          text="Grant Permission"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={openSettings}
        />
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: DIMENSIONS.SPACING.r },
  camera: { alignItems: 'center', gap: DIMENSIONS.SPACING.s },
});
