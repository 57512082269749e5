import { amplitudeEvents, amplitudeLogEvent } from '../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../core/logging/EventLogger';

// Rent events never contain the landlord's name, numbers, PAN or account.

/** Logs a step of a rent payment, only for product analytics. */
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
