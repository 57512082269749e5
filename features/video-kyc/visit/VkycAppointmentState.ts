/*
 * Fetches the booked visit and converts the raw answer into an `ApptSummary`, which components
 * read from a shared query. `summaryOf` runs as the request's validator, so no caller handles the
 * raw answer. Most missing details become null, false or an empty list, but an answer without an
 * appointment is refused.
 */
import { required } from '../../../core/errors/basicValidators';
import { formatDate } from '../../../core/helpers/dates';
import { booleanAt, idAt, numberAt, objectAt, stringsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { type AddressCardRecord, formateAddress } from './formateAddress';
import { getTimeSlot, momentAt } from './time/visitTimes';

/** Booked visit of an agent. */
export interface ApptSummary {
  canReschedule: boolean;
  rescheduleCount: number | null;
  /** Booked day and time, for example "Fri, 06-Mar, 12PM - 4PM". */
  timeSlot: string | null;
  /** Address that the agent verifies. */
  verificationAddress: AddressCardRecord;
  /** Address where the agent meets the applicant. */
  pickUpAddress: AddressCardRecord;
  orderNumber: string | null;
  /** Documents that the applicant has to show. */
  doclist: string[];
}

/**
 * The reschedule fields are at the top level of the answer, everything else is inside
 * `appointment`. Without a `pickupAddress`, both addresses are formatted from the appointment
 * itself and are therefore equal.
 */
function summaryOf(answer: unknown): ApptSummary {
  const appointment = required(objectAt('appointment', answer), 'appointment');
  // The day or the slot can be missing. `timeSlot` is only built from both, because half of it
  // would be misleading; otherwise it is null, and `BookedTimeEnds` then shows no warning.
  const day = momentAt('dateSelected', appointment);
  const slot = getTimeSlot(numberAt('slotSelected', appointment));
  return {
    canReschedule: booleanAt('canReschedule', answer) ?? false,
    rescheduleCount: numberAt('rescheduleCount', answer) ?? null,
    timeSlot: day && slot ? `${formatDate(day, 'ddd, DD-MMM')}, ${slot}` : null,
    verificationAddress: formateAddress(appointment),
    pickUpAddress: formateAddress(objectAt('pickupAddress', appointment) ?? appointment),
    orderNumber: idAt('orderNumber', appointment) ?? null,
    doclist: stringsAt('docTypeList', appointment) ?? [],
  };
}

export const VkycAppointmentState = createQuery({
  request: () => new APIService(API_URLS.pkycApptSummary_v1, { validator: summaryOf }).sendRequest(),
});
