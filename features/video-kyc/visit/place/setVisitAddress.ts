import { API_URLS } from '../../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import type { AddressRecord } from '../../../../shared/application/delivery/addressTexts';
import { saveVisitStep } from '../saveVisitStep';
import { VkycAppointmentState } from '../VkycAppointmentState';

interface VisitAddress {
  /** As the backend has it, whatever else it holds. */
  address: AddressRecord;
  fileName: string;
  otherwise?: string;
  onNotServiceable: () => void;
  onUnanswered?: () => void;
}

/** Sends the agent there. Returns whether the backend has taken it. */
export async function setVisitAddress({ address, ...rest }: VisitAddress): Promise<boolean> {
  const attemptToReschedule = GLOBAL_DATA.reschedulePkycAttempt[0];
  const answer = await saveVisitStep({
    url: API_URLS.pkycSetVisitAddress,
    body: { addressRequest: { address, attemptToReschedule } },
    funcName: 'setVisitAddress',
    ...rest,
  });
  if (answer === null) return false;
  // A time that was booked has ended with it.
  VkycAppointmentState.forget();
  return true;
}
