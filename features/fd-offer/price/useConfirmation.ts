import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { isRefusal } from '../../../core/requests/isRefusal';
import { toast } from '../../../platform/toast';
import { reportFailure } from './reportFailure';

/** Confirms, and answers how to go on. */
type Confirming = () => Promise<() => void>;

/**
 * The applicant's yes to an amount, one at a time. Without an answer it may hold: the page stays, and the same amount can
 * be confirmed again, which changes nothing. `refusedText`: what the page says of a refusal, if that doesn't end it.
 */
export function useConfirmation(pageName: string, refusedText?: string) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const [hasFailed, setHasFailed] = useState(false);

  const confirm = (send: Confirming) =>
    run(async () => {
      try {
        return await send();
      } catch (error) {
        setHasFailed(true);
        if (isSessionExpired(error)) return;
        reportFailure(error, { funcName: 'confirmFdDetails', pageName, showMessage: false });
        if (!isRefusal(error))
          toast.show(
            'We don’t know yet whether your FD amount is confirmed. Please confirm it again.',
            'long',
          );
        else if (refusedText) toast.show(refusedText, 'long');
        else return () => navigation.navigate('ErrorScreen');
      }
    });
  return { isBusy, hasFailed, confirm };
}
