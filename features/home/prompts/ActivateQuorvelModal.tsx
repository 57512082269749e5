/*
 * Draws the drawer that leads to the scan of the card's code and asks for the camera on the way.
 * The parent owns `isVisible`, and a press on the button closes the drawer through `onClose`
 * before the permission is requested. A blocked camera then opens `CameraPermissionSheet`, another
 * refusal shows a toast, and a granted one opens 'ActivateQuorvelInfo' if the page still has the
 * focus.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Path, Rect } from 'react-native-svg';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { permissions } from '../../../platform/permissions';
import { toast } from '../../../platform/toast';
import { CameraPermissionSheet } from '../../../shared/card-issuance/plastic/CameraPermissionSheet';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Illustration } from '../../../ui/illustrations/Illustration';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

type Navigator = Pick<ScreenNavigation, 'navigate' | 'isFocused'>;

interface ActivateQuorvelModalProps {
  isVisible: boolean;
  onClose: () => void;
  navigation: Navigator;
}

/** Asks the customer to scan the QR code that came with the metal card. The code proves that the card has arrived. */
export function ActivateQuorvelModal({ isVisible, onClose, navigation }: ActivateQuorvelModalProps) {
  // Kept apart from `isVisible`, because the permission sheet opens when the drawer has already
  // been told to close. For the same reason the sheet stands beside the drawer and not inside it.
  const [isCameraBlocked, setIsCameraBlocked] = useState(false);
  const onScan = async () => {
    analytics.event('Action_ScanCardQR');
    onClose();
    // A request that throws counts as a refusal, so the customer sees the toast and the rejection
    // doesn't go unhandled.
    const answer = await permissions.request('CAMERA').catch(() => 'denied');
    // Comes before the general refusal, because 'blocked' isn't 'granted' either and would
    // otherwise end in the toast. The focus is checked last, since the customer may have left the
    // page while the question was open.
    if (answer === 'blocked') setIsCameraBlocked(true);
    else if (answer !== 'granted') toast.show('Please allow Camera to Activate Metal Quorvel!', 'long');
    else if (navigation.isFocused()) navigation.navigate('ActivateQuorvelInfo');
  };
  return (
    <>
      <Drawer isVisible={isVisible} closeModal={onClose} label="Activate your card">
        <DrawerMarker />
        <CardCodePicture />
        <View style={styles.texts}>
          <VynText size="l" fontStyle="bold" accessibilityRole="header">
            Activate your card
          </VynText>
          <VynText color={THEME.text_body_main} style={styles.text}>
            Scan the QR code that came with your card.
          </VynText>
        </View>
        <VynButton
          text="Scan QR"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={onScan}
        />
      </Drawer>
      <CameraPermissionSheet isVisible={isCameraBlocked} onClose={() => setIsCameraBlocked(false)} />
    </>
  );
}

/**
 * Later shapes are painted over earlier ones, so the order matters. The blue corners frame the
 * white square at a distance of 10 units: the square spans 176 to 230 across, the corners 166 to
 * 240.
 */
const CardCodePicture = () => (
  <Illustration width={SCREEN_WIDTH * 0.56}>
    <Circle cx="160" cy="120" r="104" fill={palette.blueTint} />
    <Rect x="72" y="66" width="176" height="110" rx="14" fill={palette.deepBlue} />
    <Rect x="90" y="86" width="30" height="22" rx="5" fill={palette.gold} />
    <Rect x="176" y="104" width="54" height="54" rx="8" fill={palette.white} />
    <Path
      d="M184 112h12v12h-12zM210 112h12v12h-12zM184 138h12v12h-12zM208 136h6v6h-6zM216 144h6v6h-6z"
      fill={palette.ink}
    />
    <Path
      d="M166 112V94h18M222 94h18v18M240 150v18h-18M184 168h-18v-18"
      stroke={palette.blue}
      strokeWidth="6"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Illustration>
);

const styles = StyleSheet.create({
  texts: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.s,
    marginVertical: DIMENSIONS.SPACING.r,
  },
  text: { lineHeight: 20 },
});
