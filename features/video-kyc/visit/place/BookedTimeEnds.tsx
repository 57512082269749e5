import { InfoNoteContainer } from '../../../../ui/boxes/InfoNoteContainer';
import { VkycAppointmentState } from '../VkycAppointmentState';

/**
 * Warns that the booked time is lost when the applicant continues, because the backend releases the time as soon as a
 * new address is set.
 */
export function BookedTimeEnds() {
  const timeSlot = VkycAppointmentState.use(({ data }) => data?.timeSlot);
  if (!timeSlot) return null;
  return (
    <InfoNoteContainer
      text={`If you continue, the agent’s visit (${timeSlot}) will be cancelled. You can then choose a new time.`}
    />
  );
}
