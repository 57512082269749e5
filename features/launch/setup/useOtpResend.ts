import { useRef } from 'react';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { useCountdown } from '../../../ui/useCountdown';
import { requestCode } from './otpRequests';

const RESENDS = 2;

const actions = { sms: 'Action_RequestOTP_Resend', call: 'Action_RequestOTPCall' } as const;

/**
 * Lets the customer request a new OTP by SMS or phone call at most twice, each time after a countdown. A press before
 * the end of the countdown requests no OTP, but counts as one of the two attempts.
 */
export function useOtpResend(mobile: string) {
  const { left: timer, isOver: enableOtpButton, restart } = useCountdown(40, { last: 1 });
  const attempts = useRef(0);

  const resend = async (way: keyof typeof actions) => {
    analytics.event(actions[way]);
    postHogCapture.tocuhEvent({ action: actions[way], pageName: 'OTPScreen' });
    if (attempts.current >= RESENDS) return toast.show('Please try after some time', 'long');
    attempts.current++;
    if (!enableOtpButton) return;
    restart();
    const message = await requestCode(way, mobile);
    if (message) toast.show(message, 'long');
  };
  return { timer, enableOtpButton, resend };
}
