import { InfoNoteContainer } from '../../../../ui/boxes/InfoNoteContainer';
import { VkycAppointmentState } from '../VkycAppointmentState';

/** Warns the applicant that a new address cancels the booked visit, because the backend releases the booked time. */
export function BookedTimeEnds() {
  const timeSlot = VkycAppointmentState.useData(({ data }) => data?.timeSlot);
  if (!timeSlot) return null;
  return (
    <InfoNoteContainer
      text={`If you continue, the agent’s visit (${timeSlot}) will be cancelled. You can then choose a new time.`}
    />
  );
}
