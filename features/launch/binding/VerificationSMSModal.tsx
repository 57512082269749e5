/*
 * Explains in a bottom sheet what the customer has to do in the SMS app. The sheet keeps no state:
 * the parent controls visibility through `isVisible` and reacts to the callbacks. Closing,
 * proceeding and opening the settings are separate callbacks, and the sheet doesn't hide itself
 * after any of them.
 */
import { StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { DIMENSIONS, MODAL, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';
import { SendSmsIllustration } from './SendSmsIllustration';

interface VerificationSMSModalProps {
  isVisible: boolean;
  /**
   * Number without the country code, because the text puts +91 in front of it.
   */
  mobile: string;
  /**
   * Must set `isVisible` to false in the parent, otherwise the sheet stays open.
   */
  onClose: () => void;
  onProceed: () => void;
  /** Opens the phone's settings, where the customer can allow SMS. Undefined hides the link, for example on iPhones. */
  onOpenSettings?: () => void;
}

/** Tells the customer that the phone's SMS app opens next, and that they must send the message there. */
export function VerificationSMSModal({
  isVisible,
  mobile,
  onClose,
  onProceed,
  onOpenSettings,
}: VerificationSMSModalProps) {
  // The bottom inset is added to the normal spacing, so the last control stays clear of the system
  // area at the screen's edge.
  const paddingBottom = DIMENSIONS.SPACING.l + useInsets().bottom;
  // `CC` is appended as the alpha channel: 204 of 255, so the backdrop is 80% opaque. This needs a
  // six-digit hex colour in the theme.
  return (
    <ModalLayer
      isVisible={isVisible}
      onClose={onClose}
      swipe="down"
      label="Send verification SMS"
      backdropColor={`${THEME.bg_black}CC`}
    >
      <View style={[MODAL.infoContainer, { paddingBottom }]}>
        <DrawerMarker />
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          Send verification SMS
        </VynText>
        <VynText color={THEME.text_body_main} style={styles.text}>
          Send the verification SMS from your registered number{' '}
          <VynText fontStyle="semiBold">+91 {mobile}</VynText> to link your SIM to the app.
        </VynText>
        <SendSmsIllustration width={SCREEN_WIDTH * 0.6} />
        <View style={styles.band}>
          <VynText fontStyle="medium">Hit 'Send' without changing the SMS text.</VynText>
        </View>
        <VynButton
          type={VynButtonTypes.ACTIVE}
          text="Proceed to send SMS"
          onPress={onProceed}
          width={DIMENSIONS.CONTAINER_WIDTH}
        />
        <UnderlineButton
          hide={!onOpenSettings}
          text="Open Settings to give permission"
          onPress={onOpenSettings}
          btnStyle={styles.link}
        />
      </View>
    </ModalLayer>
  );
}

/**
 * The band spans the whole screen width, while the text keeps to the container width.
 */
const styles = StyleSheet.create({
  text: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    marginTop: DIMENSIONS.SPACING.s,
    marginBottom: DIMENSIONS.SPACING.m,
    lineHeight: 21,
  },
  band: {
    width: SCREEN_WIDTH,
    paddingVertical: DIMENSIONS.SPACING.sm,
    marginBottom: DIMENSIONS.SPACING.m,
    backgroundColor: THEME.bg_grey,
  },
  link: { marginTop: DIMENSIONS.SPACING.m },
});
