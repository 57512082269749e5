import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { getConsent, postConsentHandleId } from '../aggregatorRequests';
import type { FinvuWebSocket } from '../finvu/FinvuWebSocket';
import type { LinkedAccount } from '../finvu/SessionData';

/**
 * Has the aggregator record a consent for each linked account, and the company fetch the data behind it. Answers
 * whether there is any.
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
      // Also after a refusal: the company learns of it that way.
      await postConsentHandleId(consentHandle).catch(sendErrorToFirebase);
      return status === 'SUCCESS';
    }),
  );
  return given.includes(true);
}
