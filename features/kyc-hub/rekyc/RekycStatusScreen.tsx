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
    // Updates the KYC status when this page closes, because the customer may have completed the KYC on the web page. A
    // focus effect wouldn't be enough, because the customer may return to another page.
    return () => void checkForRekycStatus();
  }, []);
  useAccountPage('RekycStatusScreen');
  return <Screen navigation={useNavigation()} isLoading />;
}
