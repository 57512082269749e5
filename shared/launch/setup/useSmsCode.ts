import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { os } from '../../../platform/os';
import { smsRetriever } from '../../../platform/smsRetriever';

export const CODE_LENGTH = 4;

/**
 * Returns the first group of exactly `length` digits in a message. Digits in a longer number or in a word don't count.
 */
export const readCode = (message: string, length = CODE_LENGTH): string | undefined =>
  message.match(new RegExp(`\\b\\d{${length}}\\b`))?.[0];

/** Calls `onCode` with the code of an SMS that arrives while the page is in focus. Only works on Android. */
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
      () => {}, // The customer has to type the code.
    );
    return () => {
      isFocused = false;
      stop?.();
    };
  });
}
