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
 * The bank's offer, read anew each time the page shows. Without one the error page takes over; `take` may throw too,
 * where the offer isn't one for this page.
 */
export function useCreditOffer(take?: (offer: CreditOffer) => Promise<void>): CreditOffer | undefined {
  const navigation = useNavigation();
  const [offer, setOffer] = useState<CreditOffer>();

  useFocusEffect(() => {
    let isInFront = true;
    // What it was may have changed on the page before.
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
