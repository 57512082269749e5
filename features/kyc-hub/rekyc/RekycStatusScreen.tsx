import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { checkForRekycStatus } from '../../../shared/kyc-hub/rekyc/checkForRekycStatus';
import { Screen } from '../../../ui/Screen';
import { useAccountPage } from './useAccountPage';

/** Opens the web page where card holders repeat their KYC. */
export default function RekycStatusScreen() {
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'RekycStatusScreen' });
    // Updates the KYC status, because the customer may have completed the KYC on the web page. Runs on unmount instead
    // of on focus, because the customer may return from the web page to another page than this one.
    return () => void checkForRekycStatus();
  }, []);
  useAccountPage('RekycStatusScreen');
  return <Screen navigation={useNavigation()} isLoading />;
}
