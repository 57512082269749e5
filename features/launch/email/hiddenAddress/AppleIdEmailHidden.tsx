/*
 * Shows a sheet with a short explanation and a fixed list of steps for the phone's settings. It
 * has no state and starts no new login: the parent opens it, and the button only closes it.
 */
import { StyleSheet, View } from 'react-native';
import { EmailSheet, SheetButton, type SheetProps } from '../../../../shared/launch/email/EmailSheet';
import { MailIllustration } from '../../../../shared/launch/email/MailIllustration';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { Strong, VynText } from '../../../../ui/VynText';

/**
 * The steps are shown in this order, and each text is also its React key, so no two may be equal.
 */
const steps = [
  '- Go to Settings app',
  '- Select Your Name',
  '- Select Password & Security',
  '- Select Sign in with Apple',
  '- Select Quorvel',
  '- Select Stop Using Apple ID',
];

/** Explains how to turn off "Hide My Email". Opens if Apple hasn't returned an email ID. */
export function AppleIdEmailHidden({ isVisible, close }: SheetProps) {
  return (
    <EmailSheet
      isVisible={isVisible}
      close={close}
      title="Email ID Not Shared"
      picture={<MailIllustration mark="warning" width={120} />}
    >
      <VynText color={THEME.text_body_main} textAlign="left" style={styles.text}>
        You have opted for <Strong>Hide My Email</Strong> option while using{' '}
        <Strong>Sign in with Apple</Strong>. Kindly disable <Strong>Hide My Email</Strong> option from below
        steps:-
      </VynText>
      <View style={styles.steps}>
        {steps.map((step) => (
          <VynText key={step} color={THEME.text_body_main} textAlign="left">
            {step}
          </VynText>
        ))}
      </View>
      <SheetButton text="Ok" onPress={close} />
    </EmailSheet>
  );
}

/**
 * `alignSelf: 'stretch'` gives the list the full width of the sheet's content, so that its
 * left-aligned steps start at the left edge, however the sheet aligns its other children.
 */
const styles = StyleSheet.create({
  text: { lineHeight: 22 },
  steps: { alignSelf: 'stretch', gap: DIMENSIONS.SPACING.sm, marginVertical: DIMENSIONS.SPACING.s },
});
