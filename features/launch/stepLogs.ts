import { amplitudeEvents, amplitudeLogEvent } from '../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { endPointOf } from '../../core/requests/endPointOf';
import { network } from '../../platform/network';

// Logs for the steps of the login and the sign-up. They never contain request bodies.

interface Step {
  pageName: string;
  methodName: string;
  endPoint?: string;
}

/**
 * Returns the names that identify a request in the logs. The URL is shortened, so that it contains no customer data.
 */
export const stepOf = (pageName: string, methodName: string, url?: string): Step => ({
  pageName,
  methodName,
  ...(url && { endPoint: endPointOf(url, '/quorvel/bff/') }),
});

export function logRefusal(step: Step, status: Record<string, number>): void {
  EventLogger.errorEvent({ ...step, error: status });
  amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { ...step, ...status });
}

export function logNoAnswer(step: Step, error: unknown): void {
  const { name, message } = error instanceof Error ? error : { name: 'Error', message: 'Unknown' };
  EventLogger.errorEvent({ ...step, error });
  amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { ...step, errorName: name, errorMessage: message });
}

/** Logs a request that got no response, together with the state of the phone's network connection. */
export async function logLostConnection(step: Step, error: unknown): Promise<void> {
  const state = await network.now().catch(() => null);
  const connection = {
    connectionType: state?.type,
    isConnected: state?.isConnected,
    isInternetReachable: state?.isInternetReachable,
    isConnectionExpensive: state?.isConnectionExpensive,
  };
  logNoAnswer({ ...step, ...connection }, error);
}

export function logUnreadTokens(pageName: string, error: unknown): void {
  EventLogger.errorEvent({ pageName, methodName: 'get', error });
  sendErrorToFirebase(`Error in get in ${pageName}, ${error}`);
}
