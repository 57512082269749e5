import { useRef } from 'react';
import { dropQuestion, endQuestion } from '../../../shared/application/bureauQuestion';
import { askBureau } from './askBureau';

/**
 * The way to the bureau for one of its questions, which is answered once. Where an earlier answer may have been taken,
 * `isSettled`, a refusal says nothing of the applicant any more: only the application's status does.
 */
export function useBureau() {
  const mayBeTaken = useRef(false);

  return async (...answer: Parameters<typeof askBureau>) => {
    const reply = await askBureau(...answer);
    const isSettled = mayBeTaken.current && reply.is !== 'unknown';
    mayBeTaken.current ||= reply.is === 'unknown';
    if (reply.is === 'answered') await endQuestion();
    if (reply.is === 'refused') dropQuestion();
    return { ...reply, isSettled };
  };
}
