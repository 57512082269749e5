import { amplitudeEvents, amplitudeLogEvent } from '../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../core/logging/EventLogger';

const log = (screen_name: string, more: Record<string, unknown>) =>
  amplitudeLogEvent(amplitudeEvents.VYNCASH_APPLICATION_FLOW, { screen_name, ...more });

export function logLoanPage(pageName: string): void {
  EventLogger.pageEvent({ pageName });
  log(pageName, {});
}

/**
 * Logs that the customer has pressed a button. Pass `action_name` only if Amplitude uses another name than `action`.
 */
export function logLoanAction(
  pageName: string,
  action: string,
  { action_name = action, ...more }: Record<string, unknown> = {},
): void {
  EventLogger.actionEvent({ pageName, action, ...more });
  log(pageName, { action_name, ...more });
}
