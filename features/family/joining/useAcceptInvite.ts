import { createQuorvelError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames } from '../../../core/errors/QuorvelError';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useTask } from '../../../core/navigation/useTask';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { sendOnce } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import { useStepDone } from '../../../shared/application/useStepDone';

/**
 * Accepts the invitation. Don't prefetch or repeat this request: although it is a GET request, it changes data in the
 * backend.
 */
async function sendAcceptance(): Promise<void> {
  const answer = await apiFetchInstance(API_URLS.familyAcceptInvite, 'GET');
  if (answer.status === 200) return;
  const message = `Resp ${answer.status} in acceptInvite in FamilyOfferScreen`;
  throw createQuorvelError(message, undefined, errorNames.ValidatorFailed, answer);
}

export function useAcceptInvite() {
  const finishStep = useStepDone();
  const { isBusy, run } = useTask();
  const acceptInvite = () =>
    run(async () => {
      const sent = await sendOnce({ id: 'yes to the invitation', send: sendAcceptance });
      // Continues even if the response was lost, because `finishStep` opens the right page: the next step, or the
      // invitation again if it wasn't accepted.
      if (sent.is !== 'refused') return void finishStep();
      if (isSessionExpired(sent.error)) return;
      toast.show('Error in Service', 'long');
      sendErrorToFirebase(sent.error);
    });
  return { isBusy, acceptInvite };
}
