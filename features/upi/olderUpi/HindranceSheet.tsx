/*
 * Turns a `Hindrance` into the words of an `InfoSheet`. The `hindrance` prop alone decides whether
 * the sheet is open, and the parent must set it to null in `onClose`.
 */
import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import type { Hindrance } from './validateUpiId';

/**
 * The `Record` type demands a notice for each `Hindrance`, so a new kind without its texts doesn't
 * compile.
 */
const notices: Readonly<Record<Hindrance, { title: string; text: string; button: string }>> = {
  UNVERIFIED: {
    title: 'You can’t pay this person or store',
    text: 'We couldn’t verify this UPI ID or QR code.',
    button: 'Okay',
  },
  QR_DISABLED: {
    title: 'You can’t pay this person or store now',
    text: 'Please ask them for another QR code or UPI ID.',
    button: 'Okay',
  },
  SERVER_DOWN: {
    title: 'We couldn’t connect to UPI',
    text: 'Nothing was paid. Please try again in a moment.',
    button: 'Okay',
  },
  TIME_OUT: {
    title: 'Please activate your UPI ID again',
    text: 'To activate it, your phone will send an SMS from your registered mobile number.',
    button: 'Activate',
  },
};

/** Explains why the payee can't be paid. */
export function HindranceSheet({ hindrance, onClose }: { hindrance: Hindrance | null; onClose: () => void }) {
  // The texts follow the last hindrance rather than the current one, so they don't turn blank when
  // `hindrance` becomes null.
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
