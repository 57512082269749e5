import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { acceptCreditOffer } from './acceptCreditOffer';

/** The button that accepts the bank's offer: once, and then the router goes on. */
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
