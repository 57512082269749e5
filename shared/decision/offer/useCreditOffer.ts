import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { fetchWithRetry } from '../../../core/requests/fetchWithRetry';
import { authSession } from '../../../core/session/authSession';
import { showSessionExpired } from '../../../core/session/sessionExpiry';
import { errorPageFor } from '../../launch/router/answers';
import { type CreditOffer, creditOffer } from './CreditOffer';

/**
 * Fetches the bank's offer each time the page is focused, and passes the offer to `take`. Opens the error page if the
 * offer can't be loaded, or if `take` rejects the offer because it doesn't belong on this page.
 */
export function useCreditOffer(take?: (offer: CreditOffer) => Promise<void>): CreditOffer | undefined {
  const navigation = useNavigation();
  const [offer, setOffer] = useState<CreditOffer>();

  useFocusEffect(() => {
    let isInFront = true;
    // Clears the offer before the request, because the applicant may have changed the offer on another page.
    setOffer(undefined);
    const getCreditOffer = async () => {
      try {
        const read = await fetchWithRetry(creditOffer.refetch);
        if (!isInFront) return;
        await take?.(read);
        setOffer(read);
      } catch (error) {
        if (!isInFront || isSessionExpired(error)) return;
        sendErrorToFirebase(`Error in getCreditOffer, ${error}`);
        navigation.navigate('ErrorScreen', errorPageFor(error));
      }
    };
    if (authSession.sessionId) getCreditOffer();
    else showSessionExpired();
    return () => {
      isInFront = false;
    };
  });
  return offer;
}
