import { needed } from '../../../core/errors/basicValidators';
import { formatDate } from '../../../core/helpers/dates';
import { flagAt, idAt, numberAt, recordAt, textsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import { type AddressCardRecord, formateAddress } from './formateAddress';
import { getTimeSlot, momentAt } from './time/visitTimes';

/** The visit that is booked. */
export interface ApptSummary {
  canReschedule: boolean;
  /** How often it was moved. */
  rescheduleCount: number | null;
  /** "Fri, 06-Mar, 12PM - 4PM" */
  timeSlot: string | null;
  /** Which address the agent makes sure of. */
  verificationAddress: AddressCardRecord;
  /** Where the agent comes. */
  pickUpAddress: AddressCardRecord;
  orderNumber: string | null;
  /** What the applicant shows. */
  doclist: string[];
}

function summaryOf(answer: unknown): ApptSummary {
  const appointment = needed(recordAt('appointment', answer), 'appointment');
  const day = momentAt('dateSelected', appointment);
  const slot = getTimeSlot(numberAt('slotSelected', appointment));
  return {
    canReschedule: flagAt('canReschedule', answer) ?? false,
    rescheduleCount: numberAt('rescheduleCount', answer) ?? null,
    timeSlot: day && slot ? `${formatDate(day, 'ddd, DD-MMM')}, ${slot}` : null,
    verificationAddress: formateAddress(appointment),
    pickUpAddress: formateAddress(recordAt('pickupAddress', appointment) ?? appointment),
    orderNumber: idAt('orderNumber', appointment) ?? null,
    doclist: textsAt('docTypeList', appointment) ?? [],
  };
}

export const VkycAppointmentState = createReading({
  request: () => new APIService(API_URLS.pkycApptSummary_v1, { validator: summaryOf }).sendRequest(),
});
