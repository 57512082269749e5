import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { type Answer, apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { toast } from '../../../platform/toast';

interface VisitStep {
  url: string;
  body: object;
  /** With which status the backend takes it. */
  success?: 200 | 201;
  /** What a refusal without a reason reads. */
  otherwise?: string;
  /** No agent comes to that address. */
  onNotServiceable?: () => void;
  /** After a lost answer: what the backend has made of it, if it has taken it all the same. */
  findTaken?: () => Promise<unknown>;
  onUnanswered?: () => void;
  /** For the report. */
  funcName: string;
  fileName: string;
}

/** Sends one step of the booking of a visit. Null when it wasn't taken; the applicant has been told then. */
export async function saveVisitStep({
  url,
  body,
  success = 200,
  otherwise = 'Please try after sometime',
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
