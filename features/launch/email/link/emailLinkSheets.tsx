/*
 * Holds the sheets of the email link login: typing the address, confirming that the link was sent,
 * reporting an expired link and offering support. They get visibility and data as props and report
 * presses through callbacks, so the flow's state decides which one is open. `setTypedEmail`
 * supplies the address and the disabled flag, `resendLink` moves from the confirmation to the
 * address or support sheet, and `handleDynamicLink` brings up the error. The one value that
 * changes inside is the countdown in `EmailTimer`.
 */
import { StyleSheet, View } from 'react-native';
import { EmailSheet, SheetButton, type SheetProps } from '../../../../shared/launch/email/EmailSheet';
import { MailIllustration } from '../../../../shared/launch/email/MailIllustration';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { subjectFor, writeToSupport } from '../../../../ui/errorPages/supportMail';
import { fieldGround } from '../../../../ui/forms/FormCard';
import { Icon } from '../../../../ui/icons/Icon';
import { TextInput } from '../../../../ui/TextInput';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../../../ui/theme/THEME';
import { useCountdown } from '../../../../ui/useCountdown';
import { VynText } from '../../../../ui/VynText';
import { EmailLinkStage } from '../EmailSignInFlow';

interface EmailLinkAuthModalProps extends SheetProps {
  /**
   * Null makes the sheet show its general sentence about the email ID. An empty string would not,
   * because `??` replaces just null and undefined.
   */
  registeredEmail: string | null;
  email: string;
  /**
   * Decided outside the sheet: `setTypedEmail` keeps the button disabled until the trimmed text
   * fits its pattern, so a domain without a dot is not enough.
   */
  isDisabled: boolean;
  /**
   * Gets the raw text at each change. The field shows `email`, so the owner has to store the text
   * and pass it back for the typing to appear.
   */
  onChange: (text: string) => void;
  onContinue: () => void;
}

/** Asks for the email ID to which the login link is sent. */
export function EmailLinkAuthModal(props: EmailLinkAuthModalProps) {
  const { isVisible, close, registeredEmail, email, isDisabled, onChange, onContinue } = props;
  // Automatic capitals and correction are off, since the keyboard could otherwise alter an address
  // while it is being typed.
  return (
    <EmailSheet
      isVisible={isVisible}
      close={close}
      title="Enter your personal email address"
      minHeight={SCREEN_HEIGHT / 2}
    >
      <VynText fontStyle="bold" color={THEME.text_body_main}>
        {registeredEmail ?? 'Your Quorvel app will only work with this email ID.'}
      </VynText>
      <View style={styles.field}>
        <VynText fontStyle="medium" textAlign="left">
          Email ID
        </VynText>
        <TextInput
          accessibilityLabel="Email ID"
          value={email}
          onChangeText={onChange}
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          autoCorrect={false}
          style={styles.input}
        />
      </View>
      <SheetButton text="Continue" isDisabled={isDisabled} onPress={onContinue} />
    </EmailSheet>
  );
}

interface EmailLinkSentModalProps extends SheetProps {
  email: string;
  /**
   * `resendLink` moves this from `FIRST_SEND` to `SECOND_SEND` at the first press on resend,
   * before another link goes out.
   */
  stage: EmailLinkStage;
  /**
   * Chooses between the countdown and the resend button, so the customer can't ask again while the
   * countdown runs. The owner has to set it to false when `onTimeEnd` is called.
   */
  showTimer: boolean;
  onTimeEnd: () => void;
  onResend: () => void;
}

/** Confirms that the login link was sent. A countdown shows when the customer can send it again. */
export function EmailLinkSentModal(props: EmailLinkSentModalProps) {
  const { isVisible, close, email, stage, showTimer, onTimeEnd, onResend } = props;
  // With `FIRST_SEND` the title says "sent" and the button asks about a missing email. Otherwise
  // the title says "resent" and the button offers to change the email ID, matching the support
  // dialog that the next press opens.
  const isFirst = stage === EmailLinkStage.FIRST_SEND;
  return (
    <EmailSheet
      isVisible={isVisible}
      close={close}
      isPinned
      title={`We have ${isFirst ? 'sent' : 'resent'} the verification link to`}
      picture={<MailIllustration mark="check" />}
      minHeight={SCREEN_HEIGHT * 0.475}
    >
      <VynText size="m" fontStyle="bold" color="primary">
        {email}
      </VynText>
      <VynText color={THEME.text_body_main}>Please click on that link to verify your email ID.</VynText>
      {showTimer ? (
        <EmailTimer duration={30} onTimeEnd={onTimeEnd} />
      ) : (
        <UnderlineButton
          text={isFirst ? "Didn't receive the email?" : 'Want to change email ID?'}
          onPress={onResend}
        />
      )}
      <SheetButton text="Got It" onPress={close} />
    </EmailSheet>
  );
}

interface EmailTimerProps {
  duration: number;
  onTimeEnd?: () => void;
}

/** Shows a countdown in seconds. `onTimeEnd` is called one second after the countdown has reached 0. */
export function EmailTimer({ duration, onTimeEnd }: EmailTimerProps) {
  // Ending at -1 instead of 0 gives the 0 its own full second: from 30, the 0 appears after 30
  // seconds and `onTimeEnd` follows after 31.
  const { left } = useCountdown(duration, { last: -1, onEnd: onTimeEnd });
  return <VynText color={THEME.text_processing}>{`Resend link in ${left} seconds... `}</VynText>;
}

/** Tells the customer that the login link has expired. */
export function GenericErrorModal({ isVisible, close }: SheetProps) {
  return (
    <EmailSheet
      isVisible={isVisible}
      close={close}
      label="Oops"
      picture={<MailIllustration mark="clock" />}
      minHeight={SCREEN_HEIGHT * 0.475}
    >
      <View style={styles.error}>
        <View style={styles.errorHead}>
          <Icon name="info" size={20} color={THEME.text_error} />
          <VynText fontStyle="semiBold" color="error" accessibilityRole="header">
            Oops
          </VynText>
        </View>
        <VynText textAlign="left" style={styles.text}>
          You've clicked on an expired verification email link. Please click the latest verification email
          link.
        </VynText>
      </View>
      <SheetButton text="Got It" onPress={close} />
    </EmailSheet>
  );
}

/**
 * The keys are the values of `emailUsHeading` in the flow's state; `resendLink` sets it to 2 when
 * the first link is requested again.
 */
const headings = { 1: 'Need help with your email ID?', 2: 'Want to change your email ID?' };

/** Lets the customer contact support by email if two login links haven't helped. */
export function EmailUsModal({ isVisible, close, heading }: SheetProps & { heading: keyof typeof headings }) {
  // Closes the dialog before handing over to the mail app, so that it isn't still open when the
  // customer returns.
  const write = () => {
    close();
    writeToSupport(subjectFor('Email ID'));
  };
  return (
    <EmailSheet
      isVisible={isVisible}
      close={close}
      title={headings[heading]}
      picture={<MailIllustration mark="warning" />}
    >
      <VynText color={THEME.text_body_main} style={styles.text}>
        Email us and we’ll help you. You can also close this message and try another email ID.
      </VynText>
      <SheetButton text="Email us" onPress={write} />
    </EmailSheet>
  );
}

/**
 * `input` spreads `fieldGround` first, so the values after it win where both set the same key.
 * `text` is shared by the error and support dialogs.
 */
const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', gap: DIMENSIONS.SPACING.s, marginVertical: DIMENSIONS.SPACING.r },
  input: {
    ...fieldGround,
    height: 52,
    borderRadius: 10,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    color: THEME.text_black,
    fontFamily: THEME.text_font_family_medium,
    fontSize: THEME.text_size_s,
  },
  text: { lineHeight: 21 },
  error: {
    alignSelf: 'stretch',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.light_pink,
  },
  errorHead: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
});
