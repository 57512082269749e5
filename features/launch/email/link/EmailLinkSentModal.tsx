/*
 * Shows which address the link went to, and below it either a countdown or a button for asking
 * again. The owner's `stage` and `showTimer` choose the wording and which of the two appears.
 */
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { SCREEN_HEIGHT, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { EmailSheet, SheetButton, type SheetProps } from '../EmailSheet';
import { MailPicture } from '../MailPicture';
import { EmailLinkStage } from '../signIn/EmailSignInState';
import { EmailTimer } from './EmailTimer';

interface EmailLinkSentModalProps extends SheetProps {
  email: string;
  stage: EmailLinkStage;
  /**
   * While this is true, the resend button is absent. The owner has to turn it off in `onTimeEnd`,
   * or else the timer stays at 0 and no button appears.
   */
  showTimer: boolean;
  onTimeEnd: () => void;
  onResend: () => void;
}

/** The link is on its way; the customer goes on in the mail app. */
export function EmailLinkSentModal(props: EmailLinkSentModalProps) {
  const { isVisible, close, email, stage, showTimer, onTimeEnd, onResend } = props;
  // Stages other than `FIRST_SEND` count as a resend, which changes both the title and the button
  // text.
  const isFirst = stage === EmailLinkStage.FIRST_SEND;
  return (
    <EmailSheet
      isVisible={isVisible}
      close={close}
      isPinned
      title={`We have ${isFirst ? 'sent' : 'resent'} the verification link to`}
      picture={<MailPicture badge="sent" />}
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
          text={isFirst ? " Didn't receive the email?" : ' Want to change email id?'}
          color="primary"
          onPress={onResend}
        />
      )}
      <SheetButton text="Got It" onPress={close} />
    </EmailSheet>
  );
}
