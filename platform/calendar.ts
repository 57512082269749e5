import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { os } from './os';
import { shell } from './shell';

export interface CalendarEvent {
  title: string;
  description: string;
  /** Start time in the phone's time zone, such as "2025-03-07 09:00". */
  start: string;
  end: string;
}

/** Opens the phone's own form for a new calendar event. The app can't read the calendar. */
export interface Calendar {
  addEvent(event: CalendarEvent): Promise<void>;
}

function timeOf(text: string): Date {
  const [year, month, day, hours, minutes] = text.split(/[- :]/).map(Number);
  return new Date(year, month - 1, day, hours, minutes);
}

export const calendar: Calendar = {
  async addEvent({ title, description, start, end }) {
    // Before iOS 17, the app needs the calendar permission even to open the phone's own form for a new event.
    if (os.name === 'ios' && shell.apiLevel() < 17) await requestCalendarPermissionsAsync();
    await createEventInCalendarAsync({
      title,
      notes: description,
      startDate: timeOf(start),
      endDate: timeOf(end),
    });
  },
};
