import { useRef, useState } from 'react';
import { errorNames, QuorvelError } from '../../../../core/errors/QuorvelError';
import { checkInNested } from '../../../../core/helpers/lookups';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { toast } from '../../../../platform/toast';
import type { CardDetails } from '../../details/CardDetails';

/** What the customer reads when the CVV can't be had; null where the session has expired. */
function cvvFailureText(error: unknown): string | null {
  if (!(error instanceof QuorvelError)) return 'Service Unavailable';
  if (error.name === errorNames.SessionExpired) return null;
  const status = checkInNested<number>('data.status', error, true);
  if (status === 400) return 'Service Error';
  // Refused without a bad status: the answer itself held no CVV.
  return error.name === errorNames.ValidatorFailed && status === undefined
    ? 'Unable to get CVV details'
    : 'Service Unavailable';
}

/**
 * The number, expiry and CVV of one card, each fetched when it is first asked for and kept in memory only.
 * Whoever shows another card makes this anew: answers for the former one are dropped with it.
 */
export function useCardSecrets(card: CardDetails, onSessionExpired: () => void) {
  const [{ number, expiry }, setNumber] = useState<{ number: string | null; expiry: string | null }>({
    number: null,
    expiry: null,
  });
  const [cvv, setCvv] = useState<string | null>(null);
  const [loading, setLoading] = useState(0);
  /** The tab is the one in view: what comes later tells the customer nothing. */
  const isShown = useRef(true);
  useFocusEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  });

  async function load(request: () => Promise<void>): Promise<void> {
    setLoading((count) => count + 1);
    try {
      await request();
    } finally {
      setLoading((count) => count - 1);
    }
  }

  /** Answers the number, or null when it can't be had. */
  async function getCardNumberDetails(): Promise<string | null> {
    if (number) return number;
    let found: string | null = null;
    try {
      await load(async () => {
        found = await card.getCardNumber();
        // The answer with the number brings it.
        setNumber({ number: found, expiry: card.getExpiryDateStr() });
      });
    } catch (error) {
      const isExpired = error instanceof QuorvelError && error.name === errorNames.SessionExpired;
      if (isExpired && isShown.current) onSessionExpired();
    }
    return found;
  }

  async function fetchCvvNumber(): Promise<void> {
    if (cvv) return;
    try {
      await load(async () =>
        setCvv(await card.getCvvNumber({ cardHolderToken: GLOBAL_DATA.cardHolderToken })),
      );
    } catch (error) {
      if (!isShown.current) return;
      const text = cvvFailureText(error);
      if (text) toast.show(text, 'long');
      else onSessionExpired();
    }
  }

  return {
    number,
    cvv,
    expiry,
    isLoading: loading > 0,
    isShown,
    getCardNumberDetails,
    fetchCvvNumber,
  };
}
