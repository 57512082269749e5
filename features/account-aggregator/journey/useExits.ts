import { useMemo } from 'react';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { btnTypes } from '../../../shared/account-aggregator/btnTypes';
import { trackStatus } from '../../../shared/account-aggregator/trackStatus';
import { useJourney } from './useJourney';

/** The ways out of a journey. What was agreed to may count all the same, so the company is asked how far it is. */
export function useExits() {
  const navigation = useNavigation();
  return useMemo(() => {
    const end = () => {
      useJourney.getState().end();
      trackStatus.markOld();
      trackStatus.refresh();
    };
    return {
      /** To where the journey began, without a consent. */
      BACK() {
        end();
        navigation.leaveArea();
      },
      SUCCESS() {
        end();
        // A customer who came from the balances returns to them.
        navigation.leaveArea();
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
