/*
 * Fills `SupportDialog` with an error code, which also goes into the email's subject and the
 * analytics event, so that all three match.
 */
import { analytics } from '../../platform/analytics';
import { THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { SupportDialog } from './SupportDialog';
import { subjectFor } from './supportMail';

interface ErrorStatusModalProps {
  isVisible: boolean;
  gotItHandler: () => void;
  errorCode: string;
}

/** Shows the error code and lets the customer send an email to customer support. */
export function ErrorStatusModal({ isVisible, gotItHandler, errorCode }: ErrorStatusModalProps) {
  // `SupportDialog` calls `onWrite` before it starts the email, so the event is sent first. "Email
  // Us:" is passed as content instead of `mailLabel`, which puts it above the address rather than
  // beside it.
  return (
    <SupportDialog
      isVisible={isVisible}
      onClose={gotItHandler}
      swipe="down"
      label="More Info"
      subject={subjectFor(errorCode)}
      onWrite={() => analytics.event('Action_SupportEmailError', { errorCode })}
      doneText="Got It"
      onDone={gotItHandler}
    >
      <VynText size="r" fontStyle="bold" numberOfLines={4}>
        Error Code: {errorCode}
      </VynText>
      <VynText fontStyle="semiBold">Need Help?</VynText>
      <VynText color={THEME.text_body_main}>Email Us:</VynText>
    </SupportDialog>
  );
}
