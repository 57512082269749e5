/*
 * Rejects each request to add an event with a `PlatformError` of the kind "unsupported".
 */
import type { Calendar } from './calendar';
import { PlatformError } from './PlatformError';

export const calendar: Calendar = {
  addEvent: () =>
    Promise.reject(new PlatformError('unsupported', 'A browser can’t add events to a calendar')),
};
