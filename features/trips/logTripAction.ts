import { amplitudeEvents, amplitudeLogEvent } from '../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../core/logging/EventLogger';

/** Logs an event of the travel planner in both analytics services. */
export function logTripAction(pageName: string, action: string, details: Record<string, unknown> = {}): void {
  EventLogger.actionEvent({ pageName, action, ...details });
  amplitudeLogEvent(amplitudeEvents.VYNTRIPS_JOURNEY, {
    screen_name: pageName,
    action_name: action,
    ...details,
  });
}
