import { useMemo } from 'react';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { btnTypes } from '../../../shared/account-aggregator/btnTypes';
import { trackStatus } from '../../../shared/account-aggregator/trackStatus';
import { useConsentFlow } from './useConsentFlow';

/**
 * Returns the functions that end the sharing of bank accounts. They refetch `trackStatus`, because some consents may
 * have been sent even if sharing has failed.
 */
export function useExits() {
  const navigation = useNavigation();
  return useMemo(() => {
    const end = () => {
      useConsentFlow.getState().end();
      trackStatus.invalidate();
      trackStatus.fetchIfNeeded();
    };
    return {
      /** Returns to the page where the customer started to share bank accounts. */
      BACK() {
        end();
        navigation.leaveFeature();
      },
      SUCCESS() {
        end();
        // Closes all pages for sharing bank accounts, then opens the page that loads the balances.
        navigation.leaveFeature();
        new NavigationService().navigate('TrackBalance', {
          btnType: btnTypes.AFTER_CONSENT,
          returnScreen: 'Analysis',
        });
      },
      /** Opens the app's error page, which restarts the app. */
      toErrorScreen() {
        end();
        navigation.navigate('ErrorScreen');
      },
    };
  }, [navigation]);
}
