import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';

interface Report {
  funcName: string;
  pageName: string;
  showMessage: boolean;
}

/** Logs a failed request. Returns the HTTP status, or undefined if there was no response. */
export function reportFailure(error: unknown, { pageName, ...log }: Report): number | undefined {
  const respStatus = httpStatusOf(error);
  const { API, CATCH } = EventLogger.errorTypes;
  const type = respStatus === undefined ? CATCH : API;
  EventLogger.errorLog({ ...log, type, error, respStatus, fileName: pageName });
  return respStatus;
}
