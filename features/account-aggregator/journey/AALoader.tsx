import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynLoader } from '../../../ui/VynLoader';
import { ConsentFlowPage } from './ConsentFlowPage';
import { useConsentFlow } from './useConsentFlow';

/** Begins a journey: the backend names the aggregator, and the line to it opens. */
export default function AALoader() {
  const navigation = useNavigation();
  useEffect(() => {
    const { start, abandon } = useConsentFlow.getState();
    start().then((isOpen) => {
      if (isOpen) navigation.whenFocused(() => navigation.navigate('AccountAggregatorOTP'));
    });
    const { begun } = useConsentFlow.getState();
    // The loader lies below all other pages of the journey.
    return () => abandon(begun);
  }, [navigation]);
  return (
    <ConsentFlowPage>
      <VynLoader />
    </ConsentFlowPage>
  );
}
