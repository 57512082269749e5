/*
 * Draws the app's own dialog that comes before the system's permission dialog. It keeps no state:
 * `onlySettingsHelp` switches the main button between requesting the permission and opening the
 * phone's settings. Closing the dialog and pressing "Deny" both call `onDeny`, which answers the
 * pending `ask()` with false, so the caller isn't left waiting.
 */
import { StyleSheet } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Dialog } from '../../../ui/sheets/Dialog';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { useContactsPermission } from './useContactsPermission';

/** Explains why the app needs access to the contacts. `useContactsPermission` returns the props. */
export const ContactsPermissionDialog = ({
  isVisible,
  onlySettingsHelp,
  onGrant,
  onOpenSettings,
  onDeny,
}: ReturnType<typeof useContactsPermission>['dialog']) => (
  <Dialog isVisible={isVisible} onClose={onDeny} swipe="down" label="Access Required" boxStyle={styles.box}>
    <VynText size="m" fontStyle="bold" accessibilityRole="header">
      Access Required
    </VynText>
    <RoundIcon name="group" size={56} />
    <VynText fontStyle="semiBold">Contact Permission</VynText>
    <VynText size="xxs" color={THEME.text_body_main}>
      We need access to device’s Contacts
    </VynText>
    <VynButton
      text={onlySettingsHelp ? 'Open Settings' : 'Grant Permission'}
      width="100%"
      onPress={onlySettingsHelp ? onOpenSettings : onGrant}
    />
    <UnderlineButton text="Deny" onPress={onDeny} />
  </Dialog>
);

/**
 * `minHeight` lets the box grow with larger text. `space-between` spreads spare height, and `gap`
 * keeps a minimum distance when there is none.
 */
const styles = StyleSheet.create({
  box: { width: 280, minHeight: 280, justifyContent: 'space-between', gap: DIMENSIONS.SPACING.sm },
});
