import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { type Answer, apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { toast } from '../../../platform/toast';

interface VisitStep {
  url: string;
  body: object;
  /** HTTP status of a successful response. */
  success?: 200 | 201;
  /** Error message if the backend gives no reason. */
  otherwise?: string;
  /** Called if no agent can visit the address. */
  onNotServiceable?: () => void;
  /** Called if the response is lost. Returns the saved data if the backend has accepted the request. */
  findTaken?: () => Promise<unknown>;
  onUnanswered?: () => void;
  /** Name of the calling function in error reports. */
  funcName: string;
  fileName: string;
}

/** Sends one step of booking an agent's visit. If the request fails, shows an error message and returns null. */
export async function saveVisitStep({
  url,
  body,
  success = 200,
  otherwise = 'Please try after some time',
  onNotServiceable,
  findTaken,
  onUnanswered,
  ...source
}: VisitStep): Promise<Answer | null> {
  try {
    const answer = await apiFetchInstance(url, 'POST', body);
    const { status } = answer;
    if (status === success) return answer;
    if (onNotServiceable && (status === 403 || status === 412)) onNotServiceable();
    else toast.show(status === 500 ? 'Service Unavailable' : otherwise, 'long');
  } catch (error) {
    if (isSessionExpired(error)) return null;
    const taken = await findTaken?.().catch(() => undefined);
    EventLogger.errorLog({ error, ...source, showMessage: !taken });
    if (taken) return { status: success, data: taken };
    onUnanswered?.();
  }
  return null;
}
