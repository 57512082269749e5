import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynLoader } from '../../../ui/VynLoader';
import { ConsentFlowPage } from './ConsentFlowPage';
import { useConsentFlow } from './useConsentFlow';

/** Starts a consent journey: fetches the aggregator's URL and opens the connection. */
export default function AALoader() {
  const navigation = useNavigation();
  useEffect(() => {
    const { start, abandon } = useConsentFlow.getState();
    start().then((isOpen) => {
      if (isOpen) navigation.whenFocused(() => navigation.navigate('AccountAggregatorOTP'));
    });
    const { begun } = useConsentFlow.getState();
    // This page is below all other pages of the journey, so the journey is over when it unmounts.
    return () => abandon(begun);
  }, [navigation]);
  return (
    <ConsentFlowPage>
      <VynLoader />
    </ConsentFlowPage>
  );
}
