/*
 * Asks for camera access in a drawer with a single button. The presence of `onGrant` alone decides
 * the explanation, the button's label and its action, so these three always fit together. The
 * drawer keeps no state: the caller shows it through `isVisible` and has to hide it when
 * `closeModal` is called.
 */
import { StyleSheet, View } from 'react-native';
import { requestOrOpenSettings } from '../../../core/helpers/requestOrOpenSettings';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface CameraDrawerProps {
  isVisible: boolean;
  /**
   * The button doesn't call this if `onGrant` is given. That handler has to close the drawer
   * itself, as `askAgain` in TakeASelfie does.
   */
  closeModal: () => void;
  /**
   * Asks for the camera permission. Undefined if the phone no longer shows its permission dialog. The button opens the
   * phone's settings then.
   */
  onGrant?: () => void;
}

/** Explains that the selfie needs the camera permission. */
export function CameraDrawer({ isVisible, closeModal, onGrant }: CameraDrawerProps) {
  // Closes the drawer first, so that the customer doesn't find it still open after the settings.
  // In SelfieScreen, closing also leads back to TakeASelfie.
  const openSettings = () => {
    closeModal();
    requestOrOpenSettings('CAMERA');
  };
  return (
    <Drawer isVisible={isVisible} closeModal={closeModal} label="Camera access">
      <DrawerMarker />
      <View style={styles.column}>
        <RoundIcon name="camera-alt" size={64} />
        <VynText size="s" style={styles.text}>
          {onGrant
            ? 'Please provide camera access to capture selfie. It is essential to continue.'
            : 'Please provide camera access to capture selfie. Allow access in the settings for Quorvel app.'}
        </VynText>
        <VynButton
          text={onGrant ? 'Grant Access' : 'Open settings'}
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={onGrant ?? openSettings}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.s,
  },
  text: { lineHeight: 23 },
});
