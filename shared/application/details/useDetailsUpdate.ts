import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useTask } from '../../../core/navigation/useTask';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { toast } from '../../../platform/toast';
import { useStepDone } from '../useStepDone';
import { type PersonalDetails, preCardHolderOf } from './PersonalDetails';

const TRY_LATER = 'Please try after some time';

type LastForm =
  'NameAndNationality' | 'OccupationType' | 'DobAndGender' | 'FamilyBasicDetails' | 'FamilyPanDetails';

interface Answered {
  onTaken?: () => void;
  /** Called if the bank refuses the details because they belong to another customer. */
  onDuplicate?: () => void;
}

/**
 * Sends the applicant's personal details to the backend and then opens the next step of the application. `screen` is
 * the name of the current page, for error reports.
 */
export function useDetailsUpdate(screen: LastForm, { onTaken, onDuplicate }: Answered = {}) {
  const finishStep = useStepDone();
  const { isBusy, run } = useTask();

  const cardHolderDeltaUpdate = (details: PersonalDetails) =>
    run(async () => {
      try {
        const body = { preCardHolder: preCardHolderOf(details) };
        const { status } = await apiFetchInstance(API_URLS.create_precardholder, 'PUT', body);
        if (status === 201) {
          onTaken?.();
          return finishStep;
        }
        if (status === 409 && onDuplicate) return onDuplicate();
        toast.show(status === 500 ? 'Service Unavailable' : TRY_LATER, 'long');
      } catch (error) {
        if (isSessionExpired(error)) return;
        sendErrorToFirebase(`Error in cardHolderDeltaUpdate in ${screen} Index, ${error}`);
        toast.show(TRY_LATER, 'long');
      }
    });

  return { isUpdating: isBusy, cardHolderDeltaUpdate };
}
