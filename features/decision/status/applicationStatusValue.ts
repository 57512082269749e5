import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { arrayAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { analytics } from '../../../platform/analytics';
import { type BureauCounts, getRetryCount } from '../../../shared/decision/bureauCounts';
import { getReportStatusForEvent, getVerificationStatusForEvent } from './rowStatus';

/** From here on a report counts as one that doesn't exist. The page's rows give up much earlier. */
const NOT_FOUND_AFTER = 9;

/** What the bank still lacks, and what it is looking at: "CCM", "CEM", "CPM", "CGM". */
export const dataCodes = (key: 'missingData' | 'processingData', body: unknown): unknown[] =>
  arrayAt(key, body) ?? [];

/** The first letter of each value: "RSSS". */
const getEventProperty = (values: Readonly<Record<string, string>>): string =>
  Object.values(values)
    .map((value) => value.charAt(0).toUpperCase())
    .join('');

export const getCibilNotFound = (value: string): boolean =>
  remoteConfigValues.cibilNotFoundStatus.includes(value);

interface MissingData {
  /** Undefined where nothing is missing. */
  value?: string;
  counts?: BureauCounts;
}

/** How the four things stand that the decision needs: CIBIL, Experian, identity and address. */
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
