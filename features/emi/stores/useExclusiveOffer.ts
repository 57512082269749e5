import { useEffect, useState } from 'react';
import { recordValidator } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { statusOf, tellFailure } from '../../../core/errors/tellFailure';
import { flagAt, textAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { exclusiveAroundYouOfferData } from '../../../shared/nearby/exclusiveAroundYouOfferData';

interface ExclusiveOffer {
  isLoading: boolean;
  /** Null where the company has none for this customer, or couldn't be asked. */
  offer: Record<string, unknown> | null;
}

/** The offer that a store has for this customer alone. */
export function useExclusiveOffer(storeUUId: string, enterpriseId: string): ExclusiveOffer {
  const [state, setState] = useState<ExclusiveOffer>({ isLoading: true, offer: null });
  useEffect(() => {
    let isShown = true;
    const end = (offer: ExclusiveOffer['offer']) => isShown && setState({ isLoading: false, offer });
    new APIService(API_URLS.checkStoreExclusiveOffers, {
      queryParams: { storeUid: storeUUId, enterpriseId },
      validator: recordValidator,
    })
      .sendRequest()
      .then((answer) => {
        if (flagAt('error', answer)) return end(null);
        exclusiveAroundYouOfferData.customerOfferId = textAt('customerOfferId', answer) ?? null;
        end(answer);
      })
      .catch((error) => {
        end(null);
        if (statusOf(error) !== undefined)
          tellFailure(
            error,
            { 500: 'Error in service!' },
            'Something went wrong! Please try again later',
            'long',
          );
        else if (!isSessionExpired(error))
          sendErrorToFirebase(`Error in checkForExclusiveOffer in EmiStoreDetails ${error}`);
      });
    return () => {
      isShown = false;
    };
  }, [storeUUId, enterpriseId]);
  return state;
}
