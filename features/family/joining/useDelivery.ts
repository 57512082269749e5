import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { useStepDone } from '../../../shared/application/useStepDone';
import { saveFamilyAddress } from './familyAddresses';

interface Options {
  /** Text of the toast if the card can't be delivered to the postal code of the address. */
  refusal?: string;
  /** True to accept the address if the backend doesn't say whether the card can be delivered there. */
  acceptsSilence?: boolean;
  onFailure?: (error: unknown) => void;
}

const NOT_SERVED = 'Please update the pin code as the entered pin code is not serviceable by Quorvel';

const tellNotSaved = (error: unknown) =>
  showErrorToast(error, { 0: 'Something went wrong :(' }, 'Please try after some time');

/** Saves the delivery address of the family member's card and opens the next page. */
export function useDelivery({
  refusal = NOT_SERVED,
  acceptsSilence = false,
  onFailure = tellNotSaved,
}: Options = {}) {
  const finishStep = useStepDone();
  const { isBusy, run } = useTask();
  const postFamilyAddress = (address: Readonly<Record<string, unknown>>) =>
    run(async () => {
      try {
        const isRefused = (await saveFamilyAddress(address)) ?? !acceptsSilence;
        if (!isRefused) return finishStep;
        toast.show(refusal, 'long');
      } catch (error) {
        if (isSessionExpired(error)) return;
        sendErrorToFirebase(error);
        onFailure(error);
      }
    });
  return { isSaving: isBusy, postFamilyAddress };
}
