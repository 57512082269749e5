import { amplitudeEvents, amplitudeLogEvent } from '../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../core/logging/EventLogger';

// Don't add the landlord's name, numbers, PAN or account to these analytics events.

export const logRentStep = (pageName: string, action?: string): void =>
  amplitudeLogEvent(amplitudeEvents.RENT_JOURNEY, {
    Screen_Name: pageName,
    ...(action && { Action_Name: action }),
  });

export function logRentPage(pageName: string): void {
  EventLogger.pageEvent({ pageName });
  logRentStep(pageName);
}

export function logRentAction(pageName: string, action: string): void {
  EventLogger.actionEvent({ action, pageName });
  logRentStep(pageName, action);
}
