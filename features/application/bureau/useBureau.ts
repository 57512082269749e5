import { useRef } from 'react';
import { countRetry, dropQuestion, endQuestion } from '../../../shared/application/bureauQuestion';
import { askBureau } from './askBureau';

/**
 * Returns a function that sends the applicant's input for one question to the credit bureau. In its result, `isSettled`
 * is true if an earlier attempt may have been accepted. Open the application status then, because a refusal doesn't
 * mean that the input was wrong.
 */
export function useBureau() {
  const mayBeAccepted = useRef(false);

  return async (...[key, ...rest]: Parameters<typeof askBureau>) => {
    const reply = await askBureau(key, ...rest);
    const isSettled = mayBeAccepted.current && reply.is !== 'unknown';
    mayBeAccepted.current ||= reply.is === 'unknown';
    if (reply.is === 'answered') {
      // The applicant can correct a wrong OTP, even after the app restarts. Answers to the five questions are final.
      const isWrongOtp = key === 'cibilOtpSubmit' && reply.data.correctReportGenerated === false;
      await (isWrongOtp ? countRetry() : endQuestion());
    }
    if (reply.is === 'refused' && reply.status < 500) dropQuestion();
    return { ...reply, isSettled };
  };
}
