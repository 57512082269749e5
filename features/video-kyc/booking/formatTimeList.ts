import { formatInIndia, getFormattedMoment } from '../../../core/helpers/dates';
import { idAt, objectAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';

/** Time slot in which an agent is free. */
export interface Slot {
  /** Start and end time, for example "11:00 - 11:15". */
  time: string;
  /** AM or PM of the end time. */
  period: 'AM' | 'PM';
  /** Start time in the backend's format. */
  selection: string;
  slotId: string;
}

/** Returns the free slots of a day, in the backend's order. Slots with an invalid time are left out. */
export function formatTimeList(date: string, answer: unknown): Slot[] {
  return Object.entries(objectAt('availableSlots', answer) ?? {}).flatMap(([range, slot]) => {
    const slotId = idAt('slotId', slot);
    if (!slotId || !((amountAt('numberOfSlots', slot) ?? 0) > 0)) return [];
    const [selection, last] = range.split('-');
    try {
      const [start, end] = [selection, last].map((appointmentTime) =>
        getFormattedMoment({ appointmentDate: date, appointmentTime }),
      );
      const time = `${formatInIndia(start, 'hh:mm')} - ${formatInIndia(end, 'hh:mm')}`;
      return [{ time, period: formatInIndia(end, 'A') === 'AM' ? 'AM' : 'PM', selection, slotId }];
    } catch {
      return [];
    }
  });
}
