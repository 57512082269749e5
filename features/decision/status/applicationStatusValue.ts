import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { arrayAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { analytics } from '../../../platform/analytics';
import { type BureauCounts, getRetryCount } from '../../../shared/decision/bureauCounts';
import { getReportStatusForEvent, getVerificationStatusForEvent } from './rowStatus';

/**
 * Number of requests for a credit report after which a missing report can end the card application. The page
 * `ApplicationStatus` shows the report as "Not Found" after fewer requests.
 */
const NOT_FOUND_AFTER = 9;

/**
 * Returns the codes of the data that is missing or being processed: "CCM" (CIBIL), "CEM" (Experian), "CPM" (identity),
 * "CGM" (address).
 */
export const dataCodes = (key: 'missingData' | 'processingData', body: unknown): unknown[] =>
  arrayAt(key, body) ?? [];

/**
 * Returns the first letter of each status in upper case, for example "RSSS". Don't change this format, because
 * `cibilNotFoundStatus` in the remote config uses it.
 */
const getEventProperty = (values: Readonly<Record<string, string>>): string =>
  Object.values(values)
    .map((value) => value.charAt(0).toUpperCase())
    .join('');

export const getCibilNotFound = (value: string): boolean =>
  remoteConfigValues.cibilNotFoundStatus.includes(value);

interface MissingData {
  /**
   * Statuses of the four checks (CIBIL, Experian, identity, address), one letter each, such as "RSSS". Undefined if all
   * checks are complete, or after an error.
   */
  value?: string;
  counts?: BureauCounts;
}

/**
 * Returns the status of the applicant's four checks (CIBIL report, Experian report, identity and address), and logs it
 * to analytics.
 */
export async function triggerScoreAndStatusEvent(body: unknown): Promise<MissingData> {
  try {
    const counts = await getRetryCount();
    const missing = dataCodes('missingData', body);
    const processing = dataCodes('processingData', body);
    if (missing.length + processing.length === 0) return { counts };

    const report = (code: string, count: number) =>
      getReportStatusForEvent({ needed: missing.includes(code), isNotFound: count >= NOT_FOUND_AFTER });
    const verification = (code: string) =>
      getVerificationStatusForEvent({
        needed: missing.includes(code),
        processing: processing.includes(code),
      });
    const value = getEventProperty({
      cibil: report('CCM', counts.cibilRetryCount),
      experian: report('CEM', counts.experianRetryCount),
      identity: verification('CPM'),
      address: verification('CGM'),
    });
    analytics.event('Value_ApplicationStatus', { status: value });
    return { value, counts };
  } catch (error) {
    sendErrorToFirebase(`Error in triggerScoreAndStatusEvent in StatusScreen, ${error}`);
    return {};
  }
}
