import { createQuorvelError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames } from '../../../core/errors/QuorvelError';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useTask } from '../../../core/navigation/useTask';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { isRefusal } from '../../../core/requests/isRefusal';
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
      try {
        await sendAcceptance();
      } catch (error) {
        if (isSessionExpired(error)) return;
        sendErrorToFirebase(error);
        // Shows no error after a lost response, because the invitation may have been accepted.
        if (httpStatusOf(error) !== undefined) toast.show('Error in Service', 'long');
        if (isRefusal(error)) return;
      }
      // Continues even after a server error or a lost response, because `finishStep` opens the right page: the next
      // step, or the invitation again if it wasn't accepted.
      return finishStep;
    });
  return { isBusy, acceptInvite };
}
