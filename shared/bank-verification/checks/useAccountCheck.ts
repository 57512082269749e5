import { useRef, useState } from 'react';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useTask } from '../../../core/navigation/useTask';
import { type AccountCheckProps, pennyDropStatus } from './AccountCheck';
import type { Finding } from './CheckResultPage';

/**
 * Runs the verification of an account and returns its result as `finding`. While `finding` is null, the page shows the
 * form.
 */
export function useAccountCheck({ log, onVerified, onContinue, onLeave }: AccountCheckProps) {
  const { isBusy, run } = useTask();
  const [finding, setFinding] = useState<Finding | null>(null);
  /**
   * True after the customer has pressed the button below the result and left the page. If they come back, the page
   * shows the form instead of the old result.
   */
  const isDone = useRef(false);
  useFocusEffect(() => {
    log('open');
    if (isDone.current) setFinding(null);
    isDone.current = false;
  });

  /** Runs the verification `prove` and shows its result. If `prove` returns undefined, the form stays open. */
  const check = (prove: () => Promise<Finding | undefined>) =>
    run(async () => {
      const found = await prove();
      if (found?.result === 'verified') onVerified?.();
      if (found) setFinding(found);
    });

  /** Handles the button of the result page. */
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

export const showCheckErrorToast = (error: unknown): void =>
  showErrorToast(error, { 500: 'Service Unavailable' }, 'Please try after some time', 'long');
