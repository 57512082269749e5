import { useRef } from 'react';
import { countRetry, dropQuestion, endQuestion } from '../../../shared/application/bureauQuestion';
import { askBureau } from './askBureau';

/**
 * The way to the bureau for one of its questions. Where an earlier answer may have been taken,
 * `isSettled`, a refusal says nothing of the applicant any more: only the application's status does.
 */
export function useBureau() {
  const mayBeTaken = useRef(false);

  return async (...[key, ...rest]: Parameters<typeof askBureau>) => {
    const reply = await askBureau(key, ...rest);
    const isSettled = mayBeTaken.current && reply.is !== 'unknown';
    mayBeTaken.current ||= reply.is === 'unknown';
    if (reply.is === 'answered') {
      // The applicant can correct a wrong OTP, also after a restart of the app. Answers to the five questions are final.
      const isWrongOtp = key === 'cibilOtpSubmit' && reply.data.correctReportGenerated === false;
      await (isWrongOtp ? countRetry() : endQuestion());
    }
    if (reply.is === 'refused' && reply.status < 500) dropQuestion();
    return { ...reply, isSettled };
  };
}
