import { API_URLS } from '../../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import type { AddressRecord } from '../../../../shared/application/delivery/addressTexts';
import { saveVisitStep } from '../saveVisitStep';
import { VkycAppointmentState } from '../VkycAppointmentState';

interface VisitAddress {
  /** Address in the backend's format, with all its fields. */
  address: AddressRecord;
  fileName: string;
  otherwise?: string;
  onNotServiceable: () => void;
  onUnanswered?: () => void;
}

/** Sets the address of the agent's visit. Returns true if the backend has accepted the address. */
export async function setVisitAddress({ address, ...rest }: VisitAddress): Promise<boolean> {
  const attemptToReschedule = GLOBAL_DATA.reschedulePkycAttempt[0];
  const answer = await saveVisitStep({
    url: API_URLS.pkycSetVisitAddress,
    body: { addressRequest: { address, attemptToReschedule } },
    funcName: 'setVisitAddress',
    ...rest,
  });
  if (answer === null) return false;
  // Clears the cached data of the visit, because the backend cancels the booked time when the address changes.
  VkycAppointmentState.forget();
  return true;
}
