import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { checkExclusiveOffer } from '../../../shared/nearby/checkExclusiveOffer';

interface ExclusiveOffer {
  isLoading: boolean;
  /**
   * The customer's exclusive offer in a store. Null if there is none. Undefined while the offer is loading for the first
   * time, or if it couldn't be loaded.
   */
  offer: Record<string, unknown> | null | undefined;
}

/** Returns the customer's exclusive offer in a store. Refetches the offer whenever the page comes into focus. */
export function useExclusiveOffer(storeUUId: string, enterpriseId: string): ExclusiveOffer {
  const [state, setState] = useState<ExclusiveOffer>({ isLoading: true, offer: undefined });
  useFocusEffect(() => {
    let isShown = true;
    const end = (answer: Partial<ExclusiveOffer>) =>
      isShown && setState(({ offer }) => ({ isLoading: false, offer, ...answer }));
    checkExclusiveOffer(storeUUId, enterpriseId).then(
      (offer) => end({ offer }),
      (error) => {
        end({});
        if (httpStatusOf(error) !== undefined)
          showErrorToast(
            error,
            { 500: 'Error in service!' },
            'Something went wrong! Please try again later',
            'long',
          );
        else if (!isSessionExpired(error))
          sendErrorToFirebase(`Error in checkForExclusiveOffer in EmiStoreDetails ${error}`);
      },
    );
    return () => {
      isShown = false;
    };
  });
  return state;
}
