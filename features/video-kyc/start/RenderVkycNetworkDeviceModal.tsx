/*
 * Draws the message page for a failed call: a warning picture, advice and a Retry button. It keeps
 * no state itself; StartVideoKyc passes in canRetry and onRetry from useStartVideoKyc, which
 * counts the retries. When canRetry is false, an extra line asks the applicant to wait and the
 * button becomes inactive.
 */
import { StyleSheet, View } from 'react-native';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface DeviceErrorProps {
  /**
   * False once five retries are used up. A return to the app while the error is shown resets the
   * count.
   */
  canRetry: boolean;
  /**
   * Hides the error and brings back the start page without sending a new status request.
   */
  onRetry: () => void;
}

/** Tells the applicant that the last video call failed because of the phone or its internet connection. */
export const RenderVkycNetworkDeviceModal = ({ canRetry, onRetry }: DeviceErrorProps) => (
  <View style={styles.page}>
    <KycIllustration subject="signal" mark="warning" width={SCREEN_WIDTH * 0.6} />
    <VynText size="r" fontStyle="bold" accessibilityRole="header">
      Network/Device Error!
    </VynText>
    <VynText color={THEME.text_body_main} style={styles.text}>
      We have encountered an error! This might happen because you are using a VPN connection or your device
      might be incompatible. You may retry after changing the device or the internet connection.
    </VynText>
    {!canRetry && <VynText color={THEME.text_warn}>Please try again after some time!</VynText>}
    <VynButton
      text="Retry"
      type={canRetry ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
      width={VynButtonWidthSize.MEDIUM}
      onPress={onRetry}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 22 },
});
