/*
 * Derives the status of a check from a few booleans, then maps it to a color for the page or to a
 * name for analytics. Both uses share the same two functions, so they can differ only in the facts
 * that callers pass.
 */
import { THEME } from '../../../ui/theme/THEME';

export type RowStatus = 'Submitted' | 'Failed' | 'Pending' | 'Processing' | 'Not Found';

export const statusColours: Readonly<Record<RowStatus, string>> = {
  Submitted: '#78d090',
  Failed: '#ff7b79',
  Pending: '#ffda5d',
  Processing: '#f08656',
  'Not Found': THEME.switch_disabled,
};

interface Report {
  needed: boolean;
  isNotFound: boolean;
}
interface Verification {
  needed: boolean;
  processing: boolean;
}

const reportStatus = ({ needed, isNotFound }: Report): RowStatus =>
  isNotFound ? 'Not Found' : needed ? 'Failed' : 'Submitted';
/**
 * `processing` comes first, so data that is both needed and being processed shows "Processing"
 * without a button.
 */
const verificationStatus = ({ needed, processing }: Verification): RowStatus =>
  processing ? 'Processing' : needed ? 'Pending' : 'Submitted';

interface RowFacts extends Report, Verification {
  dataType?: 'report' | 'verification';
}

/** Returns the status text and the color for a row of the application status. */
export function getStatusColor({ dataType = 'report', ...facts }: RowFacts) {
  const isReport = dataType === 'report';
  const status = isReport ? reportStatus(facts) : verificationStatus(facts);
  const infoType = isReport ? 'Credit Report' : 'Verification';
  return { status, color: statusColours[status], infoType };
}

/** Names of the row statuses in analytics. */
const eventValues: Readonly<Record<RowStatus, string>> = {
  Submitted: 'Submitted',
  Failed: 'Retry',
  Pending: 'Retry',
  Processing: 'Processing',
  'Not Found': 'NotFound',
};
/**
 * `getEventProperty` keeps only the first letter of these names, so "Retry" becomes "R" and
 * "NotFound" becomes "N".
 */
export const getReportStatusForEvent = (report: Report) => eventValues[reportStatus(report)];
export const getVerificationStatusForEvent = (check: Verification) => eventValues[verificationStatus(check)];
