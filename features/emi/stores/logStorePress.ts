import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';

const page = 'EmiStoreDetails';

/** For both services that count what customers press on a store's page. */
export function logStorePress(action: string, details: Record<string, unknown>): void {
  amplitudeLogEvent(amplitudeEvents.STORE_LOCATOR, { screen_name: page, action_name: action, ...details });
  EventLogger.actionEvent({ pageName: page, action, ...details });
}
