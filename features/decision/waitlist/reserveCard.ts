/*
 * Sends the card reservation through sendOnce and turns its outcome into a reservation or
 * undefined. The same reader checks the direct response and the decision that is fetched to find
 * an existing reservation, so both give the same shape.
 */
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { booleanAt, idAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { sendOnce } from '../../../core/requests/sendOnce';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { readDecision } from '../../../shared/decision/requestDecision';

interface Reservation {
  preBookingId: string | null;
}

/**
 * Only a literal true counts as reserved. A missing number becomes null, which keeps it apart from
 * undefined, the result for no reservation.
 */
function reservationIn(answer: unknown): Reservation | undefined {
  if (booleanAt('reserved', answer) !== true) return undefined;
  return { preBookingId: idAt('preBookingId', answer) ?? null };
}

const send = () =>
  new APIService(API_URLS.reserveCard, { method: 'POST', validator: reservationIn }).sendRequest();

/** Reserves a card for the applicant. If the reservation fails, shows a message and returns undefined. */
export async function reserveCard(): Promise<Reservation | undefined> {
  const sent = await sendOnce({
    id: 'reservation of a card',
    send,
    find: async () => reservationIn((await readDecision()).body),
    texts: {
      made: 'You’re on the waitlist for a card',
      notMade: 'We couldn’t reserve your card. Please try again.',
    },
  });
  if (sent.is === 'made' && sent.made) {
    analytics.event('Conversion_CardReserved');
    return sent.made;
  }
  if (sent.is === 'refused') {
    // An expired session is neither reported as an error nor followed by the toast below.
    if (isSessionExpired(sent.error)) return undefined;
    sendErrorToFirebase(`Error in reserveCard, ${sent.error}`);
  }
  // An unknown outcome gets no toast here, because the reservation may have succeeded.
  if (sent.is !== 'unknown') toast.show('Error in service');
  return undefined;
}
