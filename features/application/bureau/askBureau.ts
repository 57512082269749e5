import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { objectAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';

type BureauKey = 'cibilOtpSubmit' | 'cibilAltenateMobile' | 'cibilKbaSubmit';

interface Failure {
  errMsg: string;
  funcName: string;
  fileName: string;
}

type BureauReply =
  | { is: 'answered'; data: Record<string, unknown> }
  | { is: 'refused'; status: number }
  /** The response is missing or unreadable, but the credit bureau may have accepted the request. */
  | { is: 'unknown' };

/** Fields that identify the credit bureau's question. The app sends them back unchanged. */
export const questionIds = ['answerKey', 'questionSetKey', 'reportType', 'customerNo'] as const;

/**
 * Sends the applicant's input to the credit bureau. If the request fails, the failure is logged and a toast tells the
 * applicant.
 */
export async function askBureau(key: BureauKey, body: object, failure: Failure): Promise<BureauReply> {
  const { API, CATCH } = EventLogger.errorTypes;
  try {
    const { status, data } = await apiFetchInstance(API_URLS[key], 'POST', body);
    if (status !== 200) {
      EventLogger.errorLog({ ...failure, type: API, respStatus: status });
      return { is: 'refused', status };
    }
    const answer = objectAt('', data);
    if (!answer) throw new Error('The response is not an object');
    return { is: 'answered', data: answer };
  } catch (error) {
    if (!isSessionExpired(error)) EventLogger.errorLog({ ...failure, type: CATCH, error });
    return { is: 'unknown' };
  }
}
