import { useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { useTask } from '../../../core/navigation/useTask';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { resendPinChangeOtp, startPinChange, validatePinChangeOtp } from './pinChangeRequests';

const TOO_MANY_ATTEMPTS = 429;
const GENERIC_ERROR_MSG = 'Something went wrong';
const errorMessages: Readonly<Record<number, string | undefined>> = {
  [TOO_MANY_ATTEMPTS]: 'OTP limit exceeded, please try again later in 24 hours',
  412: 'Wrong/Invalid OTP, Please try again!',
};

/** The code that proves a change of the card's PIN. Its operations never throw. */
export function useSetOtpPin() {
  const [errorMessage, setErrorMessage] = useState('');
  const { isBusy, run } = useTask();
  /** The backend takes no more codes today. */
  const [disableOtpVerification, setDisableOtpVerification] = useState(false);
  /** What was asked last is what the message is about. */
  const newest = useRef({});

  const attempt = async (request: () => Promise<unknown>): Promise<boolean> => {
    const own = {};
    newest.current = own;
    try {
      await request();
      return true;
    } catch (error) {
      if (isSessionExpired(error)) return false;
      const status = httpStatusOf(error) ?? 0;
      const isOver = status === TOO_MANY_ATTEMPTS;
      if (isOver) setDisableOtpVerification(true);
      if (isOver || newest.current === own) setErrorMessage(errorMessages[status] ?? GENERIC_ERROR_MSG);
      return false;
    }
  };
  const send = (request: () => Promise<unknown>) => {
    if (disableOtpVerification) return;
    setErrorMessage('');
    attempt(request);
  };

  return {
    errorMessage,
    isPinChangeLoading: isBusy,
    disableOtpVerification,
    sendOtp: () => send(startPinChange),
    /** Where no process has started there is nothing to send again. */
    resendOtp: () => send(GLOBAL_DATA.processId ? resendPinChangeOtp : startPinChange),
    async validateOTP(otp: string): Promise<boolean> {
      if (disableOtpVerification) return false;
      let isVerified = false;
      await run(async () => {
        isVerified = await attempt(() => validatePinChangeOtp(otp));
      });
      return isVerified;
    },
  };
}
