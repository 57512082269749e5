import { useRef } from 'react';
import { countRetry, dropQuestion, endQuestion } from '../../../shared/application/bureauQuestion';
import { askBureau } from './askBureau';

/**
 * Returns a function that sends the applicant's input to the credit bureau. If a request gets no response, the credit
 * bureau may still have accepted it. The result of the next request then contains `isSettled: true`, and the page must
 * open the application status, even if the next request was refused.
 */
export function useBureau() {
  const mayBeAccepted = useRef(false);

  return async (...[key, ...rest]: Parameters<typeof askBureau>) => {
    const reply = await askBureau(key, ...rest);
    const isSettled = mayBeAccepted.current && reply.is !== 'unknown';
    mayBeAccepted.current ||= reply.is === 'unknown';
    if (reply.is === 'answered') {
      // The credit bureau asks for an OTP, or it asks five questions. After a wrong OTP, the applicant can try again, even
      // after a restart of the app. Answers to the five questions are final.
      const isWrongOtp = key === 'cibilOtpSubmit' && reply.data.correctReportGenerated === false;
      await (isWrongOtp ? countRetry() : endQuestion());
    }
    if (reply.is === 'refused' && reply.status < 500) dropQuestion();
    return { ...reply, isSettled };
  };
}
