import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';

interface Report {
  funcName: string;
  pageName: string;
  /** The applicant reads that the service has failed. */
  showMessage: boolean;
}

/** Records a request that was refused or not answered. Returns the status, where there was one. */
export function reportFailure(error: unknown, { pageName, ...log }: Report): number | undefined {
  const respStatus = httpStatusOf(error);
  const { API, CATCH } = EventLogger.errorTypes;
  const type = respStatus === undefined ? CATCH : API;
  EventLogger.errorLog({ ...log, type, error, respStatus, fileName: pageName });
  return respStatus;
}
