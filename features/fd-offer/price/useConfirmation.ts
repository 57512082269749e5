import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { sendNewest } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import { reportFailure } from './reportFailure';

interface Confirmation<Made> {
  send: () => Promise<Made>;
  /** Asks the backend for the same; undefined where another amount holds. */
  find: () => Promise<Made | undefined>;
  /** Takes note of what is settled, at once. */
  keep: (made: Made) => void;
  /** Leads on, when the page is in front. */
  goOn: () => void;
}

const texts = {
  made: 'Your FD amount is confirmed',
  notMade: 'We couldn’t confirm your FD amount. Please confirm it again.',
};

/**
 * The applicant's yes to an amount, one at a time: the last one counts. Without an answer the backend says what holds,
 * and the same amount can be confirmed again. `refusedText`: what the page says of a refusal, if that doesn't end it.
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
