/*
 * Shows a dialog with the steps through the iPhone's settings and a button that starts the video
 * call. The parent owns the visibility: the dialog appears while `showPermissionModal` is true and
 * reports the press through `onConfirmPress`. It neither reads nor requests a permission itself,
 * so the steps are instructions only.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../core/logging/EventLogger';
import { VynButton, VynButtonWidthSize } from '../../ui/buttons/VynButton';
import { Icon, type IconName } from '../../ui/icons/Icon';
import { Dialog } from '../../ui/sheets/Dialog';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../ui/theme/THEME';
import { Strong, VynText } from '../../ui/VynText';

interface SafariPermissionModalProps {
  showPermissionModal: boolean;
  /**
   * Has to hide the dialog as well as continue, because nothing in this component changes the
   * visibility.
   */
  onConfirmPress: () => void;
}

/**
 * One step of the instructions. `place` is set apart from `text` so that the name to look for in
 * the settings stands out.
 */
const Row = ({ icon, text, place }: { icon: IconName; text: string; place: string }) => (
  <View style={styles.row}>
    <Icon name={icon} size={28} color={THEME.text_blue} />
    <VynText textAlign="left" style={styles.text}>
      {text} <Strong>{place}</Strong>
    </VynText>
  </View>
);

/**
 * Explains how to give Safari access to the camera, location and microphone. On iPhones with an old iOS version, the
 * video call opens in Safari.
 */
export function SafariPermissionModal({ showPermissionModal, onConfirmPress }: SafariPermissionModalProps) {
  // The event is logged before the parent takes over, so it is recorded even if the parent leaves
  // the page at once. It marks the press of the button, not a permission that was checked.
  const confirm = () => {
    EventLogger.actionEvent({ action: 'VkycPermissionGiven', pageName: 'callWaiting' });
    onConfirmPress();
  };
  // `label` repeats the visible heading, so the two texts should be changed together.
  return (
    <Dialog
      isVisible={showPermissionModal}
      label="Request you to enable below access for Video KYC"
      boxStyle={styles.card}
    >
      <Icon name="videocam" size={48} color={THEME.text_blue} />
      <VynText size="r" fontStyle="bold" accessibilityRole="header">
        Request you to enable below access for Video KYC
      </VynText>
      <Row icon="settings" text="Open iPhone" place="‘Settings’" />
      <Row icon="language" text="Search & click on" place="‘Safari’" />
      <View style={styles.inner}>
        <VynText size="s" textAlign="left">
          In safari go to <Strong>‘Settings for websites’</Strong> section & allow access for
        </VynText>
        {['- Camera', '- Location', '- Microphone'].map((access) => (
          <VynText key={access} size="s" textAlign="left">
            {access}
          </VynText>
        ))}
      </View>
      <VynText size="s">If access is already given, please proceed ahead.</VynText>
      <VynButton
        text="Start Video KYC"
        width={VynButtonWidthSize.LARGE}
        color={THEME.text_blue}
        textColor={THEME.text_white}
        onPress={confirm}
      />
    </Dialog>
  );
}

/**
 * The card takes five sixths of the screen: 300 points on a screen of 360. `flexShrink` lets a
 * long step wrap beside its icon instead of running out of the row, and `inner` sits at the right
 * end, which indents the list of permissions by a fifth.
 */
const styles = StyleSheet.create({
  card: { width: SCREEN_WIDTH / 1.2, borderRadius: DIMENSIONS.BORDER_RADIUS_2 },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: DIMENSIONS.SPACING.r },
  text: { flexShrink: 1 },
  inner: { width: '80%', alignSelf: 'flex-end', gap: DIMENSIONS.SPACING.xs },
});
