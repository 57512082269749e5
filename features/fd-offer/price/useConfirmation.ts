import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { sendNewest } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import { reportFailure } from './reportFailure';

interface Confirmation<Made> {
  send: () => Promise<Made>;
  /**
   * Called if the response to `send` is lost. Returns what `send` would have returned, or undefined if the amount
   * wasn't confirmed.
   */
  find: () => Promise<Made | undefined>;
  /** Stores the result of `send` or `find`. Called as soon as the amount is confirmed, even if another page is open. */
  keep: (made: Made) => void;
  /** Opens the next page. Called only while this page is visible. */
  goOn: () => void;
}

const texts = {
  made: 'We’ve saved your new FD amount',
  notMade: 'We couldn’t save your new FD amount. Please try again.',
};

/**
 * Confirms a deposit amount. If the response is lost, `find` checks whether the amount was confirmed. If the backend
 * refuses, a toast shows `refusedText`. Without `refusedText`, the error page opens.
 */
export function useConfirmation(pageName: string, refusedText?: string) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const [hasFailed, setHasFailed] = useState(false);

  function report(error: unknown): never {
    if (!isSessionExpired(error))
      reportFailure(error, { funcName: 'confirmFdDetails', pageName, showMessage: false });
    throw error;
  }

  const confirm = <Made>({ send, find, keep, goOn }: Confirmation<Made>) =>
    run(async () => {
      const sent = await sendNewest({
        id: 'amount of the deposit',
        send: () => send().catch(report),
        find,
        onEnd: (made) => made !== undefined && keep(made),
        texts,
      });
      if (sent.is === 'made') return goOn;
      setHasFailed(true);
      if (sent.is === 'unknown' || isSessionExpired(sent.error)) return;
      if (refusedText) toast.show(refusedText, 'long');
      else return () => navigation.navigate('ErrorScreen');
    });
  return { isBusy, hasFailed, confirm };
}
