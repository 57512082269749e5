import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { getConsent, postConsentHandleId } from '../aggregatorRequests';
import type { FinvuWebSocket } from '../finvu/FinvuWebSocket';
import type { LinkedAccount } from '../finvu/SessionData';

/**
 * Sends a consent handle to the backend, which then fetches the account data. Returns false if the backend refuses the
 * request.
 */
const sendConsentHandle = (consentHandle: string): Promise<boolean> =>
  postConsentHandleId(consentHandle).then(
    () => true,
    (error) => {
      if (isSessionExpired(error)) throw error;
      sendErrorToFirebase(error);
      // Returns true if there was no response, because the backend may have received the consent.
      return httpStatusOf(error) === undefined;
    },
  );

/**
 * Sends a consent for each account to the account aggregator and to the backend. Returns true if at least one consent
 * succeeded.
 */
export async function giveConsents(
  client: FinvuWebSocket,
  accounts: readonly LinkedAccount[],
): Promise<boolean> {
  // A consent handle is only valid for one account. The first account uses the handle of the open connection, and each
  // other account needs a new handle.
  const others = await Promise.all(accounts.slice(1).map(() => getConsent()));
  const handles = [client.session.consentHandle, ...others.map(({ consentHandle }) => consentHandle)];
  const given = await Promise.all(
    accounts.map(async (linkedAccount, place) => {
      const consentHandle = handles[place];
      const { status } = await client.ask('accountConsentRequest', { consentHandle, linkedAccount });
      const isTaken = await sendConsentHandle(consentHandle);
      return status === 'SUCCESS' && isTaken;
    }),
  );
  return given.includes(true);
}
