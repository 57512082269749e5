import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { checkForRekycStatus } from '../../../shared/kyc-hub/rekyc/checkForRekycStatus';
import { Screen } from '../../../ui/Screen';
import { useAccountPage } from './useAccountPage';

/** The way to the page on which card holders prove once more who they are. */
export default function RekycStatusScreen() {
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'RekycStatusScreen' });
    // It may be done by then. The page can lead back past this screen.
    return () => void checkForRekycStatus();
  }, []);
  useAccountPage('RekycStatusScreen');
  return <Screen navigation={useNavigation()} isLoading />;
}
