import { useRef, useState } from 'react';
import { errorNames, QuorvelError } from '../../../../core/errors/QuorvelError';
import { httpStatusOf, showErrorToast } from '../../../../core/errors/showErrorToast';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import type { CardDetails } from '../../../../shared/card/details/CardDetails';

const UNAVAILABLE = 'Service Unavailable';

function showCvvErrorToast(error: unknown): void {
  // Refused without a bad status: the answer itself held no CVV.
  const isNonsense =
    error instanceof QuorvelError && error.name === errorNames.ValidatorFailed && !httpStatusOf(error);
  const otherwise = isNonsense ? 'Unable to get CVV details' : UNAVAILABLE;
  showErrorToast(error, { 400: 'Service Error' }, otherwise, 'long');
}

/**
 * The number, expiry and CVV of one card, each fetched when it is first asked for and kept in memory only. A page that
 * shows another card makes this anew: answers for the former one are dropped with it.
 */
export function useCardSecrets(card: CardDetails) {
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

  async function load<Found>(request: () => Promise<Found>): Promise<Found> {
    setLoading((count) => count + 1);
    try {
      return await request();
    } finally {
      setLoading((count) => count - 1);
    }
  }

  async function getCardNumberDetails(): Promise<string> {
    if (number) return number;
    const found = await load(() => card.getCardNumber());
    // The answer with the number brings it.
    setNumber({ number: found, expiry: card.getExpiryDateStr() });
    return found;
  }

  async function fetchCvvNumber(): Promise<void> {
    if (cvv) return;
    setCvv(await load(() => card.getCvvNumber({ cardHolderToken: GLOBAL_DATA.cardHolderToken })));
  }

  return {
    number,
    cvv,
    expiry,
    isLoading: loading > 0,

    /** For a customer who copies it: the number, or null when it can't be had, which the customer hears. */
    async getNumber(): Promise<string | null> {
      try {
        return await getCardNumberDetails();
      } catch (error) {
        if (isShown.current) showErrorToast(error, {}, UNAVAILABLE, 'long');
        return null;
      }
    },

    /** Whether all of them are there to be read. What is missing, the customer hears. */
    async getAll(): Promise<boolean> {
      const asked = await Promise.allSettled([fetchCvvNumber(), getCardNumberDetails()]);
      const [withoutCvv, withoutNumber] = asked.map((answer) => answer.status === 'rejected' && answer);
      if (isShown.current && withoutCvv) showCvvErrorToast(withoutCvv.reason);
      else if (isShown.current && withoutNumber)
        showErrorToast(withoutNumber.reason, {}, UNAVAILABLE, 'long');
      return !withoutCvv && !withoutNumber;
    },
  };
}
