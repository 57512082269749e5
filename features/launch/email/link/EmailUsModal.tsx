/*
 * Offers help by email when the sign-in links have not worked, under one of two headings that the
 * owner picks by number.
 */
import { links } from '../../../../platform/links';
import { supportMailAddress } from '../../../../ui/errorPages/supportMail';
import { THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { EmailSheet, SheetButton, type SheetProps } from '../EmailSheet';
import { MailPicture } from '../MailPicture';

/**
 * `resendLink` sets `emailUsHeading` to 2 at the first resend, so a customer who asks again sees
 * the second heading.
 */
const headings = { 1: 'Need help with your email ID?', 2: 'Want to change your email ID?' };

interface EmailUsModalProps extends SheetProps {
  heading: keyof typeof headings;
}

/** Two links have not helped: people take over. */
export function EmailUsModal({ isVisible, close, heading }: EmailUsModalProps) {
  const write = () => {
    close();
    // The sheet is already closing by now, so a failure to open the mail app is dropped and the
    // customer gets no message.
    links.open(supportMailAddress('Email ID')).catch(() => {});
  };
  return (
    <EmailSheet
      isVisible={isVisible}
      close={close}
      title={headings[heading]}
      picture={<MailPicture badge="warning" />}
    >
      <VynText color={THEME.text_body_main} style={{ lineHeight: 21 }}>
        Write to us and we will help you. You can also close this and continue with another account.
      </VynText>
      <SheetButton text="Email us" onPress={write} />
    </EmailSheet>
  );
}
