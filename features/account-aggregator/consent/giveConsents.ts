import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { getConsent, postConsentHandleId } from '../aggregatorRequests';
import type { FinvuWebSocket } from '../finvu/FinvuWebSocket';
import type { LinkedAccount } from '../finvu/SessionData';

/**
 * Tells the backend to fetch the data for a consent. Also called if the aggregator has refused the consent. Returns
 * false if the backend refuses the request.
 */
const hand = (consentHandle: string): Promise<boolean> =>
  postConsentHandleId(consentHandle).then(
    () => true,
    (error) => {
      sendErrorToFirebase(error);
      // Without a response, the backend may have received the consent.
      return httpStatusOf(error) === undefined;
    },
  );

/**
 * Records a consent for each account at the aggregator and tells the backend to fetch the data. Returns true if at
 * least one consent succeeded.
 */
export async function giveConsents(
  client: FinvuWebSocket,
  accounts: readonly LinkedAccount[],
): Promise<boolean> {
  // The journey's consent handle is only valid for one account, so every other account needs a new one.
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
