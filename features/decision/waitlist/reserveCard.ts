import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { flagAt, idAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { makeChange } from '../../../core/requests/makeChange';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { requestDecision } from '../../../shared/decision/requestDecision';

interface Reservation {
  preBookingId: string | null;
}

/** Undefined where nothing is reserved. */
function reservationIn(answer: unknown): Reservation | undefined {
  if (flagAt('reserved', answer) !== true) return undefined;
  return { preBookingId: idAt('preBookingId', answer) ?? null };
}

const send = () =>
  new APIService(API_URLS.reserveCard, { method: 'POST', validator: reservationIn }).sendRequest();

/** Puts the applicant on the waitlist for a card. Undefined: that didn't work, and the applicant was told. */
export async function reserveCard(): Promise<Reservation | undefined> {
  const outcome = await makeChange(send, async () => reservationIn((await requestDecision()).body));
  const reservation =
    outcome.is === 'made' ? outcome.answer : outcome.is === 'unknown' ? outcome.holds : undefined;
  if (reservation) {
    analytics.event('Conversion_CardReserved');
    return reservation;
  }
  if (outcome.is === 'refused') {
    if (isSessionExpired(outcome.error)) return undefined;
    sendErrorToFirebase(`Error in reserveCard, ${outcome.error}`);
  }
  toast.show('Error in service');
  return undefined;
}
