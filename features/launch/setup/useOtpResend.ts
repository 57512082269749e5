import { useEffect, useRef, useState } from 'react';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { requestCode } from './OtpApiService';

const SECONDS = 40;
const RESENDS = 2;

const actions = { sms: 'Action_RequestOTP_Resend', call: 'Action_RequestOTPCall' } as const;

/**
 * Lets the code be sent again once 40 seconds have been counted down to 1, and twice in all: the SMS and the
 * call share the attempts, and a press during the count-down uses one up.
 */
export function useOtpResend(mobile: string) {
  const [startedAt, setStartedAt] = useState(Date.now);
  const [timer, setTimer] = useState(SECONDS);
  const attempts = useRef(0);
  const enableOtpButton = timer === 1;

  useEffect(() => {
    // By the clock: the system holds the ticks back while the app is in the background.
    const ticks = setInterval(() => {
      const left = Math.max(1, SECONDS - Math.round((Date.now() - startedAt) / 1000));
      setTimer(left);
      if (left === 1) clearInterval(ticks);
    }, 1000);
    return () => clearInterval(ticks);
  }, [startedAt]);

  const resend = async (way: keyof typeof actions) => {
    analytics.event(actions[way]);
    postHogCapture.tocuhEvent({ action: actions[way], pageName: 'OTPScreen' });
    if (attempts.current >= RESENDS) return toast.show('Please try after sometime', 'long');
    attempts.current++;
    if (!enableOtpButton) return;
    setStartedAt(Date.now());
    setTimer(SECONDS);
    const message = await requestCode(way, mobile);
    if (message) toast.show(message, 'long');
  };
  return { timer, enableOtpButton, resend };
}
