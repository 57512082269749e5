import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { toast } from '../../../../platform/toast';
import { visitTracking } from './tracking';

/**
 * Fetches the steps of the agent's visit each time the page gets the focus. Returns undefined while they are loading.
 */
export function useTracking() {
  const navigation = useNavigation();
  useFocusEffect(() => {
    let isInFront = true;
    visitTracking.refetch().catch((error) => {
      if (isSessionExpired(error)) return;
      sendErrorToFirebase(`Error in getTrackingData in TrackPKYCDetails Index, ${error}`);
      // If there is no response, the page keeps showing the last known steps.
      if (!isInFront || (visitTracking.getData() && httpStatusOf(error) === undefined)) return;
      toast.show('Something went wrong. Please try again later!', 'long');
      navigation.leave();
    });
    return () => {
      isInFront = false;
    };
  });
  return visitTracking.useData(({ data }) => data);
}
