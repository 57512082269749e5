import { useRef, useState } from 'react';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useTask } from '../../../core/navigation/useTask';
import { type AccountCheckProps, pennyDropStatus } from './AccountCheck';
import type { Finding } from './CheckResultPage';

/** One check at a time, and what it has found: until then there is the form. */
export function useAccountCheck({ log, onVerified, onContinue, onLeave }: AccountCheckProps) {
  const { isBusy, run } = useTask();
  const [finding, setFinding] = useState<Finding | null>(null);
  /** A customer who comes back after that finds the form. */
  const isDone = useRef(false);
  useFocusEffect(() => {
    log('open');
    if (isDone.current) setFinding(null);
    isDone.current = false;
  });

  /** Without a finding the form stays. */
  const check = (prove: () => Promise<Finding | undefined>) =>
    run(async () => {
      const found = await prove();
      if (found?.result === 'verified') onVerified?.();
      if (found) setFinding(found);
    });

  /** The one way on from a result. */
  const goOn = () => {
    if (!finding) return;
    const { result } = finding;
    const event = result === 'verified' ? 'continue' : result === 'locked' ? 'leave' : 'retry';
    log(event, pennyDropStatus[result]);
    if (event === 'retry') return setFinding(null);
    isDone.current = true;
    if (event === 'leave') onLeave();
    else onContinue();
  };

  return { isBusy, finding, check, goOn };
}

/** Says that the backend has found nothing out. */
export const showCheckErrorToast = (error: unknown): void =>
  showErrorToast(error, { 500: 'Service Unavailable' }, 'Please try after sometime', 'long');
