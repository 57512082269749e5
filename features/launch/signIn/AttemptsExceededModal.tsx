/*
 * Shows a drawer that offers two ways on after login has been blocked: verify the mobile number,
 * or close the drawer and wait. It keeps no state of its own. The caller controls `isVisible` and
 * must set it to false when `onClose` is called, otherwise the drawer stays open.
 */
import { StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface AttemptsExceededModalProps {
  isVisible: boolean;
  /**
   * Called when the drawer asks to close, when "Not now" is pressed, and also before
   * `onVerifyNumber`.
   */
  onClose: () => void;
  onVerifyNumber: () => void;
}

/**
 * Says that the login is blocked after too many attempts. The customer can verify the mobile number to set a new PIN.
 */
export function AttemptsExceededModal({ isVisible, onClose, onVerifyNumber }: AttemptsExceededModalProps) {
  // Closes the drawer before the caller opens another page. The PIN page stays mounted in the
  // background, so without `onClose` its dialog would still be open when the customer comes back.
  const verify = () => {
    onClose();
    onVerifyNumber();
  };
  return (
    <Drawer isVisible={isVisible} closeModal={onClose} label="Too many attempts">
      <DrawerMarker />
      <View style={styles.content}>
        <RoundIcon
          name="lock"
          size={72}
          color={THEME.text_error}
          backgroundColor={THEME.pl_bg_status_failed}
        />
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          Too many attempts
        </VynText>
        <VynText color={THEME.text_body_main} style={styles.text}>
          To keep your card safe, we have blocked login on this phone for some time. Please try again later,
          or verify your mobile number to set a new PIN.
        </VynText>
        <VynButton
          text="Verify mobile number"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={verify}
        />
        <UnderlineButton text="Not now" onPress={onClose} />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  content: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 22 },
});
