/*
 * Shows a dialog that explains which permissions a video call needs, with a single button to go
 * on. The parent holds the state: it decides when the dialog is visible, passes the kind of
 * refusal and handles the press. The component itself only chooses the button's label and logs a
 * page event when the dialog appears.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { PreciseLocationNote } from '../../../ui/PreciseLocationNote';
import { Dialog } from '../../../ui/sheets/Dialog';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Refusal } from './askForCall';

interface KycPermissionModalProps {
  isVisible: boolean;
  /**
   * Only "blocked" changes the label to "Settings"; the other refusals and null show "Grant
   * Permission".
   */
  modalType: Refusal | null;
  /**
   * Called for both labels, so the parent has to decide between asking again and opening the
   * settings.
   */
  handleGrantPermission: () => void;
}

/**
 * Asks for access to the camera, the microphone and the location, which a video call needs. The applicant can't close
 * the dialog.
 */
export function KycPermissionModal(props: KycPermissionModalProps) {
  const { isVisible, modalType, handleGrantPermission } = props;
  // Depends on the visibility alone, so a change from "denied" to "blocked" in an open dialog
  // isn't logged as another page view.
  useEffect(() => {
    if (isVisible) EventLogger.pageEvent({ pageName: 'PermissionModal' });
  }, [isVisible]);
  return (
    <Dialog isVisible={isVisible} label="Access Required!" duration={500}>
      <View style={styles.icons}>
        {(['camera-alt', 'call', 'location-on'] as const).map((name) => (
          <RoundIcon key={name} name={name} color={THEME.text_blue} backgroundColor={THEME.bg_blue_tint} />
        ))}
      </View>
      <VynText size="l" fontStyle="bold" accessibilityRole="header">
        Access Required!
      </VynText>
      <VynText color={THEME.text_body_main}>
        We need Location, Camera and audio recording access to complete your video KYC. Kindly allow
        permissions
      </VynText>
      <PreciseLocationNote />
      <VynButton
        text={modalType === 'blocked' ? 'Settings' : 'Grant Permission'}
        type={VynButtonTypes.ACTIVE}
        onPress={handleGrantPermission}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
});
