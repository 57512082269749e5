import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { acceptCreditOffer } from './acceptCreditOffer';

/** Returns `accept`, which accepts the bank's offer and then opens `StatusScreen`, unless the backend refuses. */
export function useAcceptance(onAccepted?: () => void) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const accept = () =>
    run(async () => {
      const outcome = await acceptCreditOffer();
      if (outcome === 'made') onAccepted?.();
      if (outcome !== 'refused') return () => navigation.navigate('StatusScreen');
    });
  return { isAccepting: isBusy, accept };
}
