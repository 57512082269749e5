import { required } from '../../../core/errors/basicValidators';
import { dayInIndia, formatDate } from '../../../core/helpers/dates';
import { arrayAt, numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { sendOnce } from '../../../core/requests/sendOnce';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

// A promise to pay (PTP) is a date by which a customer with an overdue bill has promised to pay. In `PtpStatus`,
// "PROCESSED" means that a promise is still pending, and "BROKEN" that the customer has broken a promise. The backend's
// entries (`PtpEntry`) use "UNPROCESSED" for pending promises instead.

type PtpStatus = 'UNPROCESSED_NOTBROKEN' | 'UNPROCESSED_BROKEN' | 'PROCESSED_NOTBROKEN' | 'PROCESSED_BROKEN';

interface PtpEntry {
  status?: string;
  count?: number;
  /** Dates by which the customer has promised to pay, as timestamps in milliseconds. */
  followUpDates: number[];
}

interface PtpState {
  PTPStatus: PtpStatus | null;
  brokenCount: number | null;
  nextPTPDate: number | null;
  brokenPTPDates: number[];
}

/** Parses the promises to pay. Promises that weren't made in the app are left out. */
export const repaymentComSummaryFormatter = (answer: unknown): PtpEntry[] =>
  (objectsAt('data.PTP.data', answer) ?? [])
    .filter(({ source }) => source === 'App')
    .map((entry) => ({
      status: stringAt('status', entry),
      count: numberAt('count', entry),
      followUpDates: (arrayAt('followUpDates', entry) ?? []).filter((date) => typeof date === 'number'),
    }));

export function getPTPStatus(entries: readonly PtpEntry[]): PtpState {
  const last = (status: string) => entries.findLast((entry) => entry.status === status);
  const pending = last('UNPROCESSED');
  const broken = last('BROKEN');
  if (!pending || !broken)
    return { PTPStatus: null, brokenCount: null, nextPTPDate: null, brokenPTPDates: [] };

  // If one of the counts is missing, the customer may have both pending and broken promises to pay, so the status
  // contains both.
  const isUnsure = pending.count === undefined || broken.count === undefined;
  const isPending = isUnsure || pending.count !== 0;
  const isBroken = isUnsure || broken.count !== 0;
  return {
    PTPStatus: `${isPending ? 'PROCESSED' : 'UNPROCESSED'}_${isBroken ? 'BROKEN' : 'NOTBROKEN'}`,
    nextPTPDate: isPending ? (pending.followUpDates[0] ?? null) : null,
    brokenCount: isBroken ? (broken.count ?? null) : null,
    brokenPTPDates: isBroken ? broken.followUpDates : [],
  };
}

const realId = () => GLOBAL_DATA.customerNo[0] ?? '';

/** The customer's promises to pay. `maxPTPLimit` is the maximum number of days between today and a promised date. */
export const promisesToPay = createQuery({
  request: () =>
    new APIService(API_URLS.getRepaymentComSummary, {
      queryParams: { realId: realId(), noViewData: true, needUnixConversion: true },
      validator: (answer) => ({
        ...getPTPStatus(repaymentComSummaryFormatter(required(objectAt('', answer), 'summary'))),
        maxPTPLimit: numberAt('data.PTP.MaxPtpLimit', answer) ?? 5,
      }),
    }).sendRequest(),
});

/**
 * Sends a promise to pay. Rejects if the backend refuses the promise. After a lost response, checks if the promise was
 * saved.
 */
export async function postPTP(day: Date): Promise<void> {
  const selectedDate = formatDate(day, 'YYYY-MM-DD');
  const request = new APIService(API_URLS.postRepaymentPTP, {
    method: 'POST',
    body: { realId: realId(), communicationType: 'app', dispositionType: 'PTP', selectedDate },
  });
  const isPromised = ({ nextPTPDate }: PtpState) =>
    nextPTPDate !== null && formatDate(dayInIndia(nextPTPDate), 'YYYY-MM-DD') === selectedDate;
  const sent = await sendOnce({
    id: 'promise to pay',
    async send() {
      await request.sendRequest();
      await promisesToPay.refetch().catch(() => {});
      return true;
    },
    find: async () => isPromised(await promisesToPay.refetch()) || undefined,
    texts: {
      made: 'We’ve saved your payment date',
      notMade: 'We couldn’t save your payment date. Please choose it again.',
    },
  });
  if (sent.is === 'refused') throw sent.error;
}
