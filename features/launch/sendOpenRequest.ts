import { amplitudeEvents, amplitudeLogEvent } from '../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../core/logging/EventLogger';
import { fetchWithTimeout } from '../../core/requests/fetchWithTimeout';

/** A sign-up step's request: there is no session yet, and each status leads somewhere else. */
export const sendOpenRequest = (
  url: string,
  method: 'GET' | 'POST' | 'PUT',
  body?: object,
  headers: Record<string, string> = {},
): Promise<Response> =>
  fetchWithTimeout(url, {
    method,
    headers: { Accept: 'application/json', 'Content-Type': 'application/json', ...headers },
    body: JSON.stringify(body),
  });

/** The fields of an answer; none where it holds no record. */
export async function fieldsOf(response: Response): Promise<Record<string, unknown>> {
  const data: unknown = await response.json().catch(() => null);
  return typeof data === 'object' && data !== null ? { ...data } : {};
}

interface Step {
  pageName: string;
  methodName: string;
  endPoint?: string;
}

/** Records an answer that refused the step. */
export function logRefusal(step: Step, status: Record<string, number>): void {
  EventLogger.errorEvent({ ...step, error: status });
  amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { ...step, ...status });
}

/** Records that no answer came, and nothing of what was sent. */
export function logNoAnswer(step: Step, error: unknown): void {
  const { name, message } = error instanceof Error ? error : { name: 'Error', message: 'Unknown' };
  EventLogger.errorEvent({ ...step, error });
  amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { ...step, errorName: name, errorMessage: message });
}
