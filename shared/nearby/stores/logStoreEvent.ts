/*
 * Reports presses and page views of the store pages to Amplitude and `EventLogger`, which use
 * different field names.
 */
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';

/** Logs a press on a store page, in both analytics services. */
export function logStorePress(pageName: string, action: string, details: Record<string, unknown> = {}): void {
  // `details` is spread last, so a key such as `action_name` in it would replace the value above.
  amplitudeLogEvent(amplitudeEvents.STORE_LOCATOR, {
    screen_name: pageName,
    action_name: action,
    ...details,
  });
  EventLogger.actionEvent({ pageName, action, ...details });
}

export function logStorePage(pageName: string): void {
  amplitudeLogEvent(amplitudeEvents.STORE_LOCATOR, { screen_name: pageName });
  EventLogger.pageEvent({ pageName });
}
