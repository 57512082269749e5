import { amplitudeEvents, amplitudeLogEvent } from '../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { endPointOf } from '../../core/requests/endPointOf';
import { network } from '../../platform/network';

// How the steps of the way in are recorded: never with what was sent.

interface Step {
  pageName: string;
  methodName: string;
  endPoint?: string;
}

/** How logs name a request; of its address they hold only what names no customer. */
export const stepOf = (pageName: string, methodName: string, url?: string): Step => ({
  pageName,
  methodName,
  ...(url && { endPoint: endPointOf(url, '/quorvel/bff/') }),
});

/** Records an answer that refused the step. */
export function logRefusal(step: Step, status: Record<string, number>): void {
  EventLogger.errorEvent({ ...step, error: status });
  amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { ...step, ...status });
}

/** Records that no answer came. */
export function logNoAnswer(step: Step, error: unknown): void {
  const { name, message } = error instanceof Error ? error : { name: 'Error', message: 'Unknown' };
  EventLogger.errorEvent({ ...step, error });
  amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { ...step, errorName: name, errorMessage: message });
}

/** The same with how the phone was connected. Nobody waits for it. */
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

/** Records that the phone refuses to say what it signs in with. */
export function logUnreadTokens(pageName: string, error: unknown): void {
  EventLogger.errorEvent({ pageName, methodName: 'get', error });
  sendErrorToFirebase(`Error in get in ${pageName}, ${error}`);
}
