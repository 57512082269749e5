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

/** Sends and verifies the OTP for a PIN change. The returned functions never throw. */
export function useSetOtpPin() {
  const [errorMessage, setErrorMessage] = useState('');
  const { isBusy, run } = useTask();
  /** True if the backend accepts no more OTPs today. */
  const [disableOtpVerification, setDisableOtpVerification] = useState(false);
  /** Identifies the newest request. Errors of earlier requests aren't shown. */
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
    /** Sends the OTP again. If there is no process id, no PIN change has started yet, so this function starts one. */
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
