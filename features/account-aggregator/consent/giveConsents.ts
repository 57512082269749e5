import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { getConsent, postConsentHandleId } from '../aggregatorRequests';
import type { FinvuWebSocket } from '../finvu/FinvuWebSocket';
import type { LinkedAccount } from '../finvu/SessionData';

/** The backend learns of each consent, also of a refused one. Answers false where it doesn't take it. */
const hand = (consentHandle: string): Promise<boolean> =>
  postConsentHandleId(consentHandle).then(
    () => true,
    (error) => {
      sendErrorToFirebase(error);
      // Without an answer it may well have it.
      return httpStatusOf(error) === undefined;
    },
  );

/**
 * Has the aggregator record a consent for each account, and the backend fetch the data behind it. Returns whether there
 * is any.
 */
export async function giveConsents(
  client: FinvuWebSocket,
  accounts: readonly LinkedAccount[],
): Promise<boolean> {
  // The journey's own handle serves one account; each other one needs its own.
  const others = await Promise.all(accounts.slice(1).map(() => getConsent()));
  const handles = [client.session.consentHandle, ...others.map(({ consentHandle }) => consentHandle)];
  const given = await Promise.all(
    accounts.map(async (linkedAccount, place) => {
      const consentHandle = handles[place];
      const { status } = await client.ask('accountConsentRequest', { consentHandle, linkedAccount });
      const isTaken = await hand(consentHandle);
      return status === 'SUCCESS' && isTaken;
    }),
  );
  return given.includes(true);
}
