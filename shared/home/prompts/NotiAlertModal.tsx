/*
 * Renders a drawer with a sample notification, a button to the settings and a way to decline. The
 * component has no state of its own: the parent passes the visibility and the texts, and learns
 * through `setShowNotiAlertModal` that the drawer should close. Both buttons and the drawer's own
 * dismissal go through `close`, so the parent can't tell from that call which one was used.
 */
import { StyleSheet, View } from 'react-native';
import { links } from '../../../platform/links';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface NotiAlertModalProps {
  showNotiAlertModal: boolean;
  /**
   * The parameter type `false` means that the drawer can ask to be hidden but can't show itself. A
   * React state setter for a boolean fits this type.
   */
  setShowNotiAlertModal: (isShown: false) => void;
  heading: string;
  /** Title of a sample notification. `subtext` is its second line. */
  text: string;
  subtext: string;
}

/**
 * Shows customers who have turned off notifications an example of what they miss. A button opens the phone's settings.
 */
export function NotiAlertModal({
  showNotiAlertModal,
  setShowNotiAlertModal,
  heading,
  text,
  subtext,
}: NotiAlertModalProps) {
  const close = () => setShowNotiAlertModal(false);
  const openSettings = () => {
    // Closes first, so that the drawer doesn't wait for the settings to open and goes away even if
    // that fails.
    close();
    // A failure is ignored, and the empty `catch` prevents an unhandled promise rejection.
    links.openAppSettings().catch(() => {});
  };
  return (
    <Drawer isVisible={showNotiAlertModal} closeModal={close} label={heading}>
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="r" fontStyle="bold" accessibilityRole="header">
          {heading}
        </VynText>
        <VynText color={THEME.text_body_main}>
          Your notifications are off. You won’t get alerts like this:
        </VynText>
        <View style={styles.sample}>
          <Icon name="credit-card" color={THEME.waitlist_blue} />
          <View style={styles.texts}>
            <VynText fontStyle="bold" textAlign="left">
              {text}
            </VynText>
            <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
              {subtext}
            </VynText>
          </View>
        </View>
        <VynButton
          type={VynButtonTypes.ACTIVE}
          text="Open settings"
          width={VynButtonWidthSize.LARGE}
          onPress={openSettings}
        />
        <UnderlineButton text="Not now" onPress={close} />
      </View>
    </Drawer>
  );
}

/**
 * `alignSelf: 'stretch'` lets the sample span the column although the column centres its children.
 * `flex: 1` on the texts gives them the width beside the icon, so that long lines wrap there.
 */
const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  sample: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_2,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
