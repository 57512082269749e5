/*
 * Shows a drawer that lists the permissions the app is about to request, with a button to go on.
 * Visibility is controlled by the parent: closing the drawer reports false, and "Proceed" calls a
 * separate callback. The component itself requests no permission.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface PermissionConsentModalProps {
  showPermissionConsentModal: boolean;
  /**
   * The type accepts only false, because the drawer can ask to be closed but never opens itself.
   */
  setShowPermissionConsentModal: (isShown: false) => void;
  /**
   * The drawer doesn't close itself on "Proceed". It stays until the parent sets
   * `showPermissionConsentModal` to false.
   */
  proceedToTakePermission: () => void;
}

/**
 * `as const` keeps the icon names as literal types instead of widening them to `string`. The
 * titles also serve as React keys, so they must be unique.
 */
const items = [
  { icon: 'call', title: 'Phone State', text: 'To check SIM card availability in your device' },
  {
    icon: 'email',
    title: 'SMS Read & Write',
    text: 'To send SMS for phone number and SIM card verification',
  },
] as const;

/** Explains why the app needs the phone and SMS permissions, before the system asks for them. */
export function PermissionConsentModal({
  showPermissionConsentModal,
  setShowPermissionConsentModal,
  proceedToTakePermission,
}: PermissionConsentModalProps) {
  // Dismissing the drawer never runs `proceedToTakePermission`; only the button does.
  return (
    <Drawer
      isVisible={showPermissionConsentModal}
      closeModal={() => setShowPermissionConsentModal(false)}
      label="Permissions Required"
    >
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="l" fontStyle="semiBold" textAlign="left" accessibilityRole="header">
          Permissions Required
        </VynText>
        <VynText color={THEME.text_body_main} textAlign="left" style={styles.subtitle}>
          Please grant the following permissions
        </VynText>
        {items.map(({ icon, title, text }) => (
          <View key={title} style={styles.item}>
            <View style={styles.icon}>
              <Icon name={icon} size={22} color={THEME.waitlist_blue} />
            </View>
            <View style={styles.texts}>
              <VynText size="m" fontStyle="semiBold" textAlign="left">
                {title}
              </VynText>
              <VynText color={THEME.text_body_main} textAlign="left" style={styles.text}>
                {text}
              </VynText>
            </View>
          </View>
        ))}
      </View>
      <VynButton
        type={VynButtonTypes.ACTIVE}
        text="Proceed"
        isHarmless
        onPress={proceedToTakePermission}
        width={DIMENSIONS.CONTAINER_WIDTH}
      />
    </Drawer>
  );
}

/**
 * `column` has the same width as the button, so their edges line up. `flex: 1` on `texts` lets
 * long descriptions wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, marginBottom: DIMENSIONS.SPACING.l },
  subtitle: { marginTop: DIMENSIONS.SPACING.xs, marginBottom: DIMENSIONS.SPACING.s },
  item: { flexDirection: 'row', alignItems: 'center', paddingVertical: DIMENSIONS.SPACING.sm },
  icon: {
    width: 48,
    height: 48,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_blue_tint,
  },
  texts: { flex: 1, marginLeft: DIMENSIONS.SPACING.r },
  text: { marginTop: DIMENSIONS.SPACING.xxs, lineHeight: 20 },
});
