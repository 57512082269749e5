import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { os } from '../../../platform/os';
import { smsRetriever } from '../../../platform/smsRetriever';

export const CODE_LENGTH = 4;

/** The first group of exactly so many digits in a message; part of a longer number or of a word is none. */
export const readCode = (message: string, length = CODE_LENGTH): string | undefined =>
  message.match(new RegExp(`\\b\\d{${length}}\\b`))?.[0];

/** Hands over the code of the SMS that arrives while the page is in front. Only Android can read it. */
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
      () => {}, // The customer types the code.
    );
    return () => {
      isFocused = false;
      stop?.();
    };
  });
}
