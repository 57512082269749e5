import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynLoader } from '../../../ui/VynLoader';
import { ConsentFlowPage } from './ConsentFlowPage';
import { useConsentFlow } from './useConsentFlow';

/** Starts a consent journey: opens the connection to the account aggregator, then the page for the OTP. */
export default function AALoader() {
  const navigation = useNavigation();
  useEffect(() => {
    const { start, abandon } = useConsentFlow.getState();
    start().then((isOpen) => {
      if (isOpen) navigation.whenFocused(() => navigation.navigate('AccountAggregatorOTP'));
    });
    const { begun } = useConsentFlow.getState();
    // Ends the consent journey when this page unmounts, because all other pages of the journey are on top of it.
    return () => abandon(begun);
  }, [navigation]);
  return (
    <ConsentFlowPage>
      <VynLoader />
    </ConsentFlowPage>
  );
}
