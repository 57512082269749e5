import { useMemo } from 'react';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { btnTypes } from '../../../shared/account-aggregator/btnTypes';
import { trackStatus } from '../../../shared/account-aggregator/trackStatus';
import { useConsentFlow } from './useConsentFlow';

/** The ways out of a journey. What was agreed to may count all the same, so the backend is asked how far it is. */
export function useExits() {
  const navigation = useNavigation();
  return useMemo(() => {
    const end = () => {
      useConsentFlow.getState().end();
      trackStatus.invalidate();
      trackStatus.fetchIfNeeded();
    };
    return {
      /** To where the journey began, without a consent. */
      BACK() {
        end();
        navigation.leaveFeature();
      },
      SUCCESS() {
        end();
        // A customer who came from the balances returns to them.
        navigation.leaveFeature();
        new NavigationService().navigate('TrackBalance', {
          btnType: btnTypes.AFTER_CONSENT,
          returnScreen: 'Analysis',
        });
      },
      /** A refusal after which the whole app begins anew. */
      toErrorScreen() {
        end();
        navigation.navigate('ErrorScreen');
      },
    };
  }, [navigation]);
}
