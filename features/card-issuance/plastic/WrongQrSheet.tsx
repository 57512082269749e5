/*
 * Shows a drawer that tells the customer that the scanned code doesn't fit their card and offers
 * another try. It holds no state: `isVisible` opens and closes it, and the button, the close icon
 * and the drawer itself all report back through `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { analytics } from '../../../platform/analytics';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface WrongQrSheetProps {
  isVisible: boolean;
  /**
   * Has to set `isVisible` to false, or the drawer stays open. The scanner page also lets the
   * scanner read again here, so closing the sheet in any of these ways resumes the scan.
   */
  onClose: () => void;
}

export function WrongQrSheet({ isVisible, onClose }: WrongQrSheetProps) {
  // Logs the event for the button alone. The close icon and the drawer call `onClose` directly and
  // so leave no such event.
  const scanAgain = () => {
    analytics.event('Action_WrongQrModal');
    onClose();
  };
  return (
    <Drawer isVisible={isVisible} closeModal={onClose} label="This QR code can’t activate your card">
      <DrawerMarker />
      <Touchable label="Close" onPress={onClose} style={styles.close}>
        <Icon name="close" size={20} color={THEME.text_gray} />
      </Touchable>
      <View style={styles.sheet}>
        <RoundIcon
          name="qr-code-scanner"
          size={72}
          color={THEME.state_failed}
          backgroundColor={THEME.pl_bg_status_failed}
        />
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          This QR code can’t activate your card
        </VynText>
        <VynText color={THEME.text_body_main} style={styles.text}>
          Scan the QR code printed on the kit that came with your card.
        </VynText>
        <VynButton
          text="Scan again"
          type={VynButtonTypes.ACTIVE}
          width={120}
          height={40}
          borderRadius={5}
          onPress={scanAgain}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    minHeight: SCREEN_HEIGHT * 0.34,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: DIMENSIONS.SPACING.sm,
  },
  close: { position: 'absolute', top: 0, right: 0, padding: DIMENSIONS.SPACING.r },
  text: { width: '80%', lineHeight: 21 },
});
