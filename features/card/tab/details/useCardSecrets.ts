import { useRef, useState } from 'react';
import { errorNames, QuorvelError } from '../../../../core/errors/QuorvelError';
import { httpStatusOf, showErrorToast } from '../../../../core/errors/showErrorToast';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import type { CardDetails } from '../../../../shared/card/details/CardDetails';

const UNAVAILABLE = 'Service Unavailable';

function showCvvErrorToast(error: unknown): void {
  // True if the request was successful but the response contains no valid CVV.
  const hasInvalidCvv =
    error instanceof QuorvelError && error.name === errorNames.ValidatorFailed && !httpStatusOf(error);
  const otherwise = hasInvalidCvv ? 'Unable to get CVV details' : UNAVAILABLE;
  showErrorToast(error, { 400: 'Service Error' }, otherwise, 'long');
}

/**
 * Fetches the number, the expiry date and the CVV of a card when the customer asks for them. They are only kept in
 * memory. Give the component a `key` for each card, so that late responses for the previous card are ignored.
 */
export function useCardSecrets(card: CardDetails) {
  const [{ number, expiry }, setNumber] = useState<{ number: string | null; expiry: string | null }>({
    number: null,
    expiry: null,
  });
  const [cvv, setCvv] = useState<string | null>(null);
  const [loading, setLoading] = useState(0);
  /** True while the card tab is focused. Errors are only shown during this time. */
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
    // `getCardNumber` has also loaded the expiry date.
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

    /** Returns the card number. Shows an error and returns null if the number can't be loaded. */
    async getNumber(): Promise<string | null> {
      try {
        return await getCardNumberDetails();
      } catch (error) {
        if (isShown.current) showErrorToast(error, {}, UNAVAILABLE, 'long');
        return null;
      }
    },

    /**
     * Loads the card number, the expiry date and the CVV. If one of them can't be loaded, shows an error and returns
     * false.
     */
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
