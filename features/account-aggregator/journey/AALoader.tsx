import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynLoader } from '../../../ui/VynLoader';
import { ConsentFlowPage } from './ConsentFlowPage';
import { useConsentFlow } from './useConsentFlow';

/** First page for sharing bank accounts: opens the connection to the account aggregator, then the page for the OTP. */
export default function AALoader() {
  const navigation = useNavigation();
  useEffect(() => {
    const { start, abandon } = useConsentFlow.getState();
    start().then((isOpen) => {
      if (isOpen) navigation.whenFocused(() => navigation.navigate('AccountAggregatorOTP'));
    });
    const { begun } = useConsentFlow.getState();
    // Ends the attempt to share bank accounts when this page closes. The pages for the later steps open above this
    // page, so they are already closed by then.
    return () => abandon(begun);
  }, [navigation]);
  return (
    <ConsentFlowPage>
      <VynLoader />
    </ConsentFlowPage>
  );
}
