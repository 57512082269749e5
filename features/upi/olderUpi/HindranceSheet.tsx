import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import type { Hindrance } from './validateUpiId';

const notices: Readonly<Record<Hindrance, { title: string; text: string; button: string }>> = {
  UNVERIFIED: {
    title: 'This payee isn’t verified',
    text: 'We can’t verify this payee, so you can’t pay them here.',
    button: 'Okay',
  },
  QR_DISABLED: {
    title: 'This payee can’t receive payments right now',
    text: 'Please ask them for another QR code or UPI ID.',
    button: 'Okay',
  },
  SERVER_DOWN: {
    title: 'UPI can’t be reached',
    text: 'Nothing was paid. Please try again in a moment.',
    button: 'Okay',
  },
  TIME_OUT: {
    title: 'Your UPI ID must be activated again',
    text: 'We need to send an SMS from the SIM with your registered number.',
    button: 'Activate',
  },
};

/** Explains why the payee can't be paid. */
export function HindranceSheet({ hindrance, onClose }: { hindrance: Hindrance | null; onClose: () => void }) {
  const shown = useLastNonNull(hindrance);
  const notice = shown && notices[shown];
  return (
    <InfoSheet
      isVisible={hindrance !== null}
      onClose={onClose}
      icon="warning"
      isWarning
      title={notice?.title ?? ''}
      text={notice?.text}
      button={notice?.button ?? ''}
    />
  );
}
