import { required } from '../../../../core/errors/basicValidators';
import { formatDate, formatDateToDayOfMonthAndMonthName } from '../../../../core/helpers/dates';
import { numberAt, objectsAt, stringAt } from '../../../../core/helpers/lookups';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { APIService } from '../../../../core/requests/APIService';
import { createQuery } from '../../../../core/requests/createQuery';
import { getTimeSlot, momentAt } from '../time/visitTimes';

/** Event within a step of the agent's visit, such as a new booking. */
export interface SubState {
  titleCode: string;
  title: string;
  message: string;
  status: string;
  eventTime: Date | null;
  /**
   * Day for which the visit was booked when this event happened. Later events may contain another day, because the
   * visit can be rescheduled. `timeSlot` is the time of day.
   */
  dateSelected: Date | null;
  timeSlot: string;
}
export interface TrackingStep extends Omit<SubState, 'message' | 'eventTime'> {
  subCategories: SubState[];
}

/** Default codes and titles of the steps, in order, for responses that don't contain them. */
const dataRequire = [
  { titleCode: 'PICK_SCH', title: 'Pickup Scheduled' },
  { titleCode: 'AGN_ASSI', title: 'Agent Assigned' },
  { titleCode: 'KYC_PICK', title: 'KYC Pickup' },
  { titleCode: 'KYC_PROC', title: 'KYC Processing' },
];

const stateOf = (record: unknown) => ({
  titleCode: stringAt('titleCode', record) ?? '',
  title: stringAt('title', record) ?? '',
  status: stringAt('status', record) ?? '',
  dateSelected: momentAt('dateSelected', record),
  timeSlot: getTimeSlot(numberAt('scheduledTimeSlot', record)),
});

export function formatData(answer: unknown): TrackingStep[] {
  const steps = required(objectsAt('trackingStatus', answer), 'trackingStatus');
  return steps.map((step, index) => {
    const { titleCode, title, ...state } = stateOf(step);
    return {
      ...state,
      titleCode: titleCode || (dataRequire[index]?.titleCode ?? ''),
      title: title || (dataRequire[index]?.title ?? ''),
      subCategories: (objectsAt('subCategories', step) ?? []).map((sub) => ({
        ...stateOf(sub),
        message: stringAt('message', sub) ?? '',
        eventTime: momentAt('eventTime', sub),
      })),
    };
  });
}

export const visitTracking = createQuery({
  request: () => new APIService(API_URLS.trackPkycV2, { validator: formatData }).sendRequest(),
});

/**
 * Returns true if the visit has reached the state `kind`. "address": the visit is booked, but no agent is assigned yet.
 * "kycProcess": the bank has received the documents.
 */
export function getInfoStatus(steps: readonly TrackingStep[], kind: 'address' | 'kycProcess'): boolean {
  const [booked, agent, papers] = steps.map(({ status }) => status);
  return kind === 'address' ? booked === 'don' && agent === 'pen' : papers === 'don';
}

/**
 * Returns the icon for the whole visit: "warning" if a step was rejected, "check" if all steps are done, otherwise
 * "clock".
 */
export function markOf(steps: readonly TrackingStep[]): 'warning' | 'check' | 'clock' {
  if (steps.some(({ status }) => status === 'rej')) return 'warning';
  return steps.length > 0 && steps.every(({ status }) => status === 'don') ? 'check' : 'clock';
}

const joined = (...texts: string[]) => texts.filter(Boolean).join(', ');

/**
 * Formats the booked day and time: "06 Mar, 12PM - 4PM". `pattern` is the format of the day. Returns "" if the day is
 * unknown.
 */
export const bookedTime = (
  { dateSelected, timeSlot }: Pick<SubState, 'dateSelected' | 'timeSlot'>,
  pattern: string,
) => (dateSelected ? joined(formatDate(dateSelected, pattern), timeSlot) : '');

/**
 * Formats the time when a step of the agent's visit was completed: "5 March, 2 PM". For the first step, returns the
 * booked time instead.
 */
export function doneTime({ dateSelected, timeSlot, subCategories }: TrackingStep, index: number): string {
  if (index === 0)
    return dateSelected ? joined(formatDateToDayOfMonthAndMonthName(dateSelected), timeSlot) : '';
  const last = subCategories.at(-1)?.eventTime;
  return last ? joined(formatDateToDayOfMonthAndMonthName(last), formatDate(last, 'h A')) : '';
}
