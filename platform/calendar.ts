import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { os } from './os';
import { shell } from './shell';

export interface CalendarEvent {
  title: string;
  description: string;
  /** "2025-03-07 09:00", on the phone's own clock. */
  start: string;
  end: string;
}

/** Opens the phone's own form for a new event; the app sees nothing of what the calendar holds. */
export interface Calendar {
  addEvent(event: CalendarEvent): Promise<void>;
}

function timeOf(text: string): Date {
  const [year, month, day, hours, minutes] = text.split(/[- :]/).map(Number);
  return new Date(year, month - 1, day, hours, minutes);
}

export const calendar: Calendar = {
  async addEvent({ title, description, start, end }) {
    // Before iOS 17 the app must be allowed to see the calendar even for the system's own form.
    if (os.name === 'ios' && shell.apiLevel() < 17) await requestCalendarPermissionsAsync();
    await createEventInCalendarAsync({
      title,
      notes: description,
      startDate: timeOf(start),
      endDate: timeOf(end),
    });
  },
};
