import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { settings } from '../../core/settings';
import { UnderlineButton } from '../buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../buttons/VynButton';
import { ModalLayer, type ModalLayerProps } from '../sheets/ModalLayer';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { writeToSupport } from './supportMail';

interface SupportDialogProps
  extends Pick<ModalLayerProps, 'isVisible' | 'covers' | 'onClose' | 'label' | 'entrance' | 'swipe'> {
  /** Description of the problem. */
  children: ReactNode;
  /** Text before the email ID of customer support. */
  mailLabel?: string;
  /** Subject of the email that the customer can send. */
  subject?: string;
  onWrite?: () => void;
  doneText?: string;
  onDone: () => void;
}

/** Shows a problem that the app can't solve, with a link for sending an email to customer support. */
export function SupportDialog({
  children,
  mailLabel,
  subject,
  onWrite,
  doneText = 'Done',
  onDone,
  ...layer
}: SupportDialogProps) {
  const write = () => {
    onWrite?.();
    writeToSupport(subject);
  };
  return (
    <ModalLayer {...layer} style={styles.middle}>
      <View style={styles.card}>
        {children}
        <View style={styles.mail}>
          {mailLabel && <VynText>{mailLabel}</VynText>}
          <UnderlineButton text={settings.supportEmail} fontStyle="semiBold" onPress={write} />
        </View>
        <VynButton
          text={doneText}
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.MEDIUM}
          onPress={onDone}
        />
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  middle: { justifyContent: 'center', alignItems: 'center' },
  card: {
    // Makes the dialog wider than the cards of the page below. Otherwise, the edges of the cards would be visible on
    // both sides of the dialog.
    width: SCREEN_WIDTH * 0.9,
    minHeight: 280,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.l,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
  },
  mail: { flexDirection: 'row', alignItems: 'center' },
});
