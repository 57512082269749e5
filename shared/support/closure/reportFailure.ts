import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';

interface FailedRequest {
  fileName: string;
  funcName: string;
  /**
   * Page name for analytics. If set, a missing response is logged as an analytics event of this page, otherwise as a
   * crash report.
   */
  pageName?: string;
}

/** Logs why a request has failed: the HTTP status of the response, or the error if the backend didn't respond. */
export function reportFailure(error: unknown, { pageName, ...request }: FailedRequest): void {
  if (isSessionExpired(error)) return;
  const respStatus = httpStatusOf(error);
  const { API, CATCH } = EventLogger.errorTypes;
  if (respStatus !== undefined)
    EventLogger.errorLog({ ...request, showMessage: false, type: API, respStatus });
  else if (pageName) EventLogger.errorEvent({ pageName, methodName: request.funcName, error });
  else EventLogger.errorLog({ ...request, showMessage: false, type: CATCH, error });
}
