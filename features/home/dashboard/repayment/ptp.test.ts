/*
 * Runs raw summaries through the formatter and then the status function, to check how the counts
 * of promised and broken payments combine into a status, dates and a broken count.
 */
import { getPTPStatus, repaymentComSummaryFormatter } from './ptp';

const entry = (status: string, count: number | undefined, ...followUpDates: string[]) => ({
  source: 'App',
  status,
  count,
  followUpDates,
});
const summary = (...data: object[]) => ({ data: { PTP: { MaxPtpLimit: 3, data } } });

// In the last row a missing broken count turns even a pending count of 0 into PROCESSED.
test.each([
  [0, 0, 'UNPROCESSED_NOTBROKEN', null, null, []],
  [0, 1, 'UNPROCESSED_BROKEN', null, 1, ['2025-02-01']],
  [2, 0, 'PROCESSED_NOTBROKEN', '2025-03-01', null, []],
  [2, 1, 'PROCESSED_BROKEN', '2025-03-01', 1, ['2025-02-01']],
  [0, undefined, 'PROCESSED_BROKEN', '2025-03-01', null, ['2025-02-01']],
])('%p promised and %p broken', (pending, broken, PTPStatus, nextPTPDate, brokenCount, brokenPTPDates) => {
  // Two entries must have no effect: the first, because a later one has the same status, and the
  // last, because its source isn't the app.
  const entries = repaymentComSummaryFormatter(
    summary(
      entry('UNPROCESSED', 9, 'earlier'),
      entry('UNPROCESSED', pending, '2025-03-01', '2025-03-08'),
      entry('BROKEN', broken, '2025-02-01'),
      { ...entry('BROKEN', 7), source: 'Call' },
    ),
  );
  expect(getPTPStatus(entries)).toEqual({ PTPStatus, nextPTPDate, brokenCount, brokenPTPDates });
});

test('without both kinds nothing is known', () => {
  expect(getPTPStatus([entry('UNPROCESSED', 1)]).PTPStatus).toBeNull();
  expect(repaymentComSummaryFormatter({ data: { PTP: { data: 'none' } } })).toEqual([]);
});
