import { InfoNoteContainer } from '../../../../ui/boxes/InfoNoteContainer';
import { VkycAppointmentState } from '../VkycAppointmentState';

/** For a visit that is moved: the backend gives its time away as soon as it has the place. */
export function BookedTimeEnds() {
  const timeSlot = VkycAppointmentState.use(({ data }) => data?.timeSlot);
  if (!timeSlot) return null;
  return (
    <InfoNoteContainer
      text={`If you continue, your booked time (${timeSlot}) will be cancelled. You can then choose a new one.`}
    />
  );
}
