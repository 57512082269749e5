/*
 * Checks how the backend's entries turn into a promise status, and how `postPTP` treats a refusal
 * differently from a lost response. The status tests work on plain objects, while the last test
 * needs a signed-in sandbox customer.
 */
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { getPTPStatus, postPTP, promisesToPay, repaymentComSummaryFormatter } from './ptp';

const entry = (status: string, count: number | undefined, ...followUpDates: number[]) => ({
  source: 'App',
  status,
  count,
  followUpDates,
});
const summary = (...data: object[]) => ({ data: { PTP: { MaxPtpLimit: 3, data } } });

// In the last row the broken count is missing, so both kinds of promise are assumed, even though
// the pending count is 0.
test.each([
  [0, 0, 'UNPROCESSED_NOTBROKEN', null, null, []],
  [0, 1, 'UNPROCESSED_BROKEN', null, 1, [3]],
  [2, 0, 'PROCESSED_NOTBROKEN', 7, null, []],
  [2, 1, 'PROCESSED_BROKEN', 7, 1, [3]],
  [0, undefined, 'PROCESSED_BROKEN', 7, null, [3]],
])(
  '%p pending and %p broken promises to pay result in the status %p',
  (pending, broken, PTPStatus, nextPTPDate, brokenCount, brokenPTPDates) => {
    // Two entries must have no effect: the earlier "UNPROCESSED" one, because the last entry of a
    // status wins, and the "Call" one, because it wasn't made in the app.
    const entries = repaymentComSummaryFormatter(
      summary(entry('UNPROCESSED', 9, 1), entry('UNPROCESSED', pending, 7, 8), entry('BROKEN', broken, 3), {
        ...entry('BROKEN', 7),
        source: 'Call',
      }),
    );
    expect(getPTPStatus(entries)).toEqual({ PTPStatus, nextPTPDate, brokenCount, brokenPTPDates });
  },
);

test('`getPTPStatus` returns an unknown status (null) if the response contains no data about broken promises to pay', () => {
  expect(getPTPStatus([entry('UNPROCESSED', 1, 3)]).PTPStatus).toBeNull();
  expect(repaymentComSummaryFormatter({ data: { PTP: { data: 'none' } } })).toEqual([]);
});

test('if the app sends the customer’s promised payment date but gets no response, it checks whether the backend saved the date', async () => {
  await signInAs('kunal');
  await promisesToPay.fetch();
  // A 400 is a definite refusal, so `postPTP` rejects.
  mockNextResponse({ key: 'postRepaymentPTP', status: 400 });
  await expect(postPTP(new Date())).rejects.toThrow();
  // Here the outcome is unknown, so `postPTP` refetches the promises, finds the date and resolves.
  mockNextResponse({ key: 'postRepaymentPTP', isLost: true });
  await postPTP(new Date());
  expect(promisesToPay.getData()?.nextPTPDate).not.toBeNull();
  // One request per call: the lost one was looked up, not sent again.
  expect(requests('postRepaymentPTP')).toHaveLength(2);
});
