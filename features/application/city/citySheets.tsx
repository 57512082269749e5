/*
 * Contains the two overlays of the city page: a dialog for a refused location permission and a
 * drawer for a failed request. Both are controlled from outside and report presses through
 * callbacks. The dialog derives its visibility and its text from the refusal, whereas the drawer
 * gets a plain flag and can be closed without a retry.
 */
import { StyleSheet, View } from 'react-native';
import type { PermissionAnswer } from '../../../platform/permissions';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { PreciseLocationNote } from '../../../ui/PreciseLocationNote';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface AccessRequiredModalProps {
  /**
   * Reason why the app can't read the location, for example "denied". The dialog is hidden while the reason is null.
   */
  refusal: PermissionAnswer | null;
  /**
   * Called on each press of "Grant Permission", for "denied" as well as "blocked". The caller has
   * to tell them apart, and has to set `refusal` to null to close the dialog.
   */
  onGrant: () => void;
}

/**
 * Asks for the location permission. The dialog can't be dismissed, because the city can't be confirmed without the
 * location.
 */
export function AccessRequiredModal({ refusal, onGrant }: AccessRequiredModalProps) {
  // Works with the last reason that wasn't null. `refusal` becomes null as soon as the dialog is
  // to close, and with that value the sentence about the settings would vanish while the dialog is
  // still fading.
  const isBlocked = useLastNonNull(refusal) === 'blocked';
  return (
    <ModalLayer isVisible={refusal !== null} label="Access Required" entrance="fade" style={styles.middle}>
      <View style={styles.card}>
        <RoundIcon name="location-on" size={64} />
        <VynText size="r" fontStyle="bold" accessibilityRole="header">
          Access Required
        </VynText>
        <VynText color={THEME.text_body_main} style={styles.text}>
          We need location access to confirm your delivery address.
          {isBlocked && ' Allow location permission in settings.'}
        </VynText>
        <PreciseLocationNote />
        <VynButton
          text="Grant Permission"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.MEDIUM}
          onPress={onGrant}
        />
      </View>
    </ModalLayer>
  );
}

/**
 * `closeModal` only dismisses the drawer. Pressing "Retry" doesn't call it, so `onRetry` must also
 * reset the flag behind `isVisible`; otherwise the drawer stays open over the repeated request.
 */
interface ApiFailureDrawerProps {
  isVisible: boolean;
  closeModal: () => void;
  onRetry: () => void;
}

export const ApiFailureDrawer = ({ isVisible, closeModal, onRetry }: ApiFailureDrawerProps) => (
  <Drawer isVisible={isVisible} closeModal={closeModal} label="Something went wrong">
    <DrawerMarker />
    <View style={styles.column}>
      <VynText size="r" fontStyle="bold" accessibilityRole="header">
        Something went wrong
      </VynText>
      <View style={styles.row}>
        <RoundIcon name="warning" color={THEME.text_warn} backgroundColor={THEME.bg_yellow_info} />
        <VynText textAlign="left" style={[styles.text, styles.fill]}>
          Oops, we were unable to process your request. Please retry.
        </VynText>
      </View>
      <VynButton
        text="Retry"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={onRetry}
      />
    </View>
  </Drawer>
);

/**
 * `fill` lets the warning text take the width that is left beside the icon, so that long text
 * wraps inside the row. `text` is shared by the dialog and the drawer.
 */
const styles = StyleSheet.create({
  middle: { justifyContent: 'center', alignItems: 'center' },
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.l,
  },
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.l },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  fill: { flex: 1 },
  text: { lineHeight: 21 },
});
