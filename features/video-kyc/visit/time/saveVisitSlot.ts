/*
 * Books the chosen day and time through `saveVisitStep`, and clears the cached visit and tracking
 * data once the booking is accepted. If the response is lost, the visit is fetched again to find
 * out whether the booking went through.
 */
import { API_URLS } from '../../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { saveVisitStep } from '../saveVisitStep';
import { visitTracking } from '../tracker/tracking';
import { VkycAppointmentState } from '../VkycAppointmentState';
import { type DateSlot, getTimeSlot } from './visitTimes';

/** Books the agent's visit for a day and time. Returns true if the backend has accepted the booking. */
export async function saveVisitSlot(day: DateSlot, slotSelected: number): Promise<boolean> {
  const findTaken = async () => {
    const summary = await VkycAppointmentState.refetch();
    // Compares display texts, so the label formats in `visitTimes` must match the summary's
    // `timeSlot`, for example "Fri, 06-Mar, 12PM - 4PM" for slot 2.
    return summary.timeSlot === `${day.label}, ${getTimeSlot(slotSelected)}` ? summary : undefined;
  };
  const answer = await saveVisitStep({
    url: API_URLS.pkycSaveVisitSlot,
    body: {
      scheduleRequest: {
        schedule: { dateSelected: day.value, slotSelected },
        attemptToReschedule: GLOBAL_DATA.reschedulePkycAttempt[0],
      },
    },
    success: 201,
    findTaken,
    funcName: 'saveVisitSlot',
    fileName: 'PkycChooseSlot',
  });
  if (!answer) return false;
  VkycAppointmentState.forget();
  visitTracking.forget();
  return true;
}
