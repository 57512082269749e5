/*
 * Turns the repayment summary into the state of a customer's promises. The validator rejects an
 * answer that is no object, the formatter takes the app's entries out of it, and `getPTPStatus`
 * reduces these to one status with its dates and count.
 */
import { createQuorvelError } from '../../../../core/errors/errorFactory';
import { checkInNested } from '../../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';

// Promises to pay: what a customer with a late bill has promised, kept and broken.

export const PTP_STATUS = Object.freeze({
  UNPROCESSED_NOTBROKEN: 'UNPROCESSED_NOTBROKEN',
  UNPROCESSED_BROKEN: 'UNPROCESSED_BROKEN',
  PROCESSED_NOTBROKEN: 'PROCESSED_NOTBROKEN',
  PROCESSED_BROKEN: 'PROCESSED_BROKEN',
});

interface PtpEntry {
  /** Where the promise was made; only those of the "App" count. */
  source?: string;
  status?: string;
  count?: number;
  followUpDates?: string[];
}

interface PtpState {
  PTPStatus: keyof typeof PTP_STATUS | null;
  brokenCount: number | null;
  nextPTPDate: string | null;
  brokenPTPDates: string[];
}

/**
 * Arrays pass as well, since their type is also "object"; null doesn't. The content is left to the
 * formatter.
 */
export function repaymentComSummaryValidator(answer: unknown): unknown {
  if (typeof answer === 'object' && answer) return answer;
  throw createQuorvelError('The repayment summary is missing');
}

export function repaymentComSummaryFormatter(answer: unknown): PtpEntry[] {
  // A missing list counts as empty and isn't reported. Another value that is no array is reported
  // and also gives an empty list.
  const entries = checkInNested('data.PTP.data', answer, true) ?? [];
  if (Array.isArray(entries)) return entries.filter((entry) => entry?.source === 'App');
  sendErrorToFirebase('Error in repaymentComSummaryFormatter in HelperForDashboard');
  return [];
}

export function getPTPStatus(entries: readonly PtpEntry[]): PtpState {
  // The last entry in list order wins, whatever its dates are.
  const last = (status: string) => entries.findLast((entry) => entry.status === status);
  const pending = last('UNPROCESSED');
  const broken = last('BROKEN');
  // Both kinds must be present, even with a count of 0, or the status stays unknown.
  if (!pending || !broken)
    return { PTPStatus: null, brokenCount: null, nextPTPDate: null, brokenPTPDates: [] };

  // A missing count proves nothing: then both what was promised and what was broken show.
  const isUnsure = pending.count === undefined || broken.count === undefined;
  // PROCESSED stands for a pending count other than 0. With 2 pending and 0 broken, the status is
  // PROCESSED_NOTBROKEN, the next date is the pending entry's first follow-up date, and the broken
  // fields are null and empty.
  const isPending = isUnsure || pending.count !== 0;
  const isBroken = isUnsure || broken.count !== 0;
  return {
    PTPStatus: `${isPending ? 'PROCESSED' : 'UNPROCESSED'}_${isBroken ? 'BROKEN' : 'NOTBROKEN'}`,
    nextPTPDate: isPending ? (pending.followUpDates?.[0] ?? null) : null,
    brokenCount: isBroken ? (broken.count ?? null) : null,
    brokenPTPDates: isBroken ? (broken.followUpDates ?? []) : [],
  };
}
