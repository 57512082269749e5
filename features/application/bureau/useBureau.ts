import { useRef } from 'react';
import { countWrongOtp, dropQuestion, endQuestion } from '../../../shared/application/bureauQuestion';
import { askBureau } from './askBureau';

/**
 * Returns a function that sends the applicant's input to the credit bureau. `isSettled` is true in the result if an
 * earlier request got no response, because the credit bureau may have accepted that request. The page must then open
 * the application status, even if the new request was refused.
 */
export function useBureau() {
  const mayBeAccepted = useRef(false);

  return async (...[key, ...rest]: Parameters<typeof askBureau>) => {
    const reply = await askBureau(key, ...rest);
    const isSettled = mayBeAccepted.current && reply.is !== 'unknown';
    mayBeAccepted.current ||= reply.is === 'unknown';
    if (reply.is === 'answered') {
      // The credit bureau asks for an OTP, or it asks five questions. After a wrong OTP, the applicant can try again.
      // Answers to the five questions are final.
      const isWrongOtp = key === 'cibilOtpSubmit' && reply.data.correctReportGenerated === false;
      await (isWrongOtp ? countWrongOtp() : endQuestion());
    }
    if (reply.is === 'refused' && reply.status < 500) dropQuestion();
    return { ...reply, isSettled };
  };
}
