import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { os } from '../../../platform/os';
import { smsRetriever } from '../../../platform/smsRetriever';

export const CODE_LENGTH = 4;

/**
 * Returns the first number with exactly `length` digits in a message: "Use 4821 for Quorvel" → "4821". Digits in a
 * longer number or in a word are ignored.
 */
export const readCode = (message: string, length = CODE_LENGTH): string | undefined =>
  message.match(new RegExp(`\\b\\d{${length}}\\b`))?.[0];

/** Calls `onCode` with the OTP from an SMS that arrives while the page is focused. Only works on Android. */
export function useSmsCode(onCode: (code: string) => void, length?: number): void {
  useFocusEffect(() => {
    if (os.name !== 'android') return;
    let stop: (() => void) | undefined;
    let isFocused = true;
    const handleOtpAutoRead = (message: string) => {
      const code = readCode(message, length);
      if (!code) return;
      stop?.();
      onCode(code);
    };
    smsRetriever.start().then(
      () => {
        if (isFocused) stop = smsRetriever.onMessage(handleOtpAutoRead);
      },
      () => {}, // If the SMS can't be read, the customer types the OTP.
    );
    return () => {
      isFocused = false;
      stop?.();
    };
  });
}
