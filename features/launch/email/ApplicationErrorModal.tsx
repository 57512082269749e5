/*
 * Shows a fixed message in a support dialog and logs an analytics event when the customer writes
 * to support or dismisses it. The parent owns the visibility: `isVisible` comes in and `close`
 * reports back.
 */
import { analytics } from '../../../platform/analytics';
import type { SheetProps } from '../../../shared/launch/email/EmailSheet';
import { MailIllustration } from '../../../shared/launch/email/MailIllustration';
import { SupportDialog } from '../../../ui/errorPages/SupportDialog';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Serves as both the dialog's label and its visible message, so the two can't differ.
 */
const text = 'We’re unable to process your application right now. Please contact us on:';

/**
 * Tells the customer that the card application can't continue, and how to contact support. Only the button closes this
 * dialog.
 */
export function ApplicationErrorModal({ isVisible, close }: SheetProps) {
  const dismiss = () => {
    analytics.event('Action_DismissApplicationError');
    close();
  };
  // `dismiss` is passed only as `onDone`, so writing to support doesn't close the dialog from
  // here.
  return (
    <SupportDialog
      isVisible={isVisible}
      entrance="fade"
      label={text}
      onWrite={() => analytics.event('Action_SupportEmailNoPan')}
      onDone={dismiss}
    >
      <MailIllustration mark="warning" width={96} />
      <VynText color={THEME.text_body_main} style={{ lineHeight: 21 }}>
        {text}
      </VynText>
    </SupportDialog>
  );
}
