/*
 * Runs the store of the status page without rendering the page, against mocked backend responses.
 * A typical test enters the page through `open`, queues responses with `decide`, then either moves
 * the fake clock to the next poll or requests the status directly. The results are read from the
 * `navigate` mock, the store's state and the list of requests sent. Tests share the store and the
 * session, so each one signs in again first.
 */
import { waitFor } from '@testing-library/react-native';
import { timeScale } from '../../../core/requests/timing';
import { endSession } from '../../../core/session/endSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { keyValueStore } from '../../../platform/keyValueStore';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { readDrafts } from '../../../shared/application/drafts';
import { markUnanswered } from '../../../shared/application/unansweredApplication';
import { getRetryCount, keepRetryCount } from '../../../shared/decision/bureauCounts';
import { getEventString } from './scores';
import { useApplicationStatus } from './useApplicationStatus';

const navigate = jest.fn();
const navigation = { navigate, replace: jest.fn(), goBack: jest.fn(), currentRouteName: undefined };
/**
 * Reads the state anew on each call. A result kept in a variable would still show the old values
 * after a request.
 */
const page = () => useApplicationStatus.getState();
/**
 * Responses are used up in the order in which they were queued, one per request. Status 0 stands
 * for a request that failed without a response.
 */
const decide = (status: number, body?: object, times = 1) =>
  mockNextResponse({ key: 'underwritingStatus', status, body, times });

/** Opens the status page, which sends its first request after a delay. */
async function open(person = 'anil') {
  // Signs in before the clock is replaced, so that signing in doesn't depend on fake timers.
  await signInAs(person);
  // These three stay real so that asynchronous work can continue while the fake clock stands
  // still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  // Gives the test the function that leaves the page again.
  return page().enter({ navigation });
}
beforeEach(() => navigate.mockClear());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const FED = { bankCode: 'FED', productCode: 'QV', bankId: 14, limit: 90000 };
const BOB = { bankCode: 'BOB', productCode: 'QV', limit: 90000 };
const declined = (...underwritingDeclineCodes: string[]) => ({ underwritingDeclineCodes });

// The order of the decline codes in a response doesn't matter: "UnapprovedCity" is tested before
// "DEDUPE", so it wins although it comes second in the list. Rows without `params` check only the
// route.
test.each<[status: number, body: object, route: string, params?: object]>([
  [200, { offers: [FED] }, 'DirectOfferScreen', { data: FED }],
  [200, { offers: [FED, BOB] }, 'ErrorScreen'],
  [200, {}, 'ErrorScreen'],
  [200, { offers: [{}] }, 'ErrorScreen'],
  [201, { offers: [BOB] }, 'QuorvelActivateScreen', { offers: BOB }],
  [201, { offers: [FED] }, 'MultiOffer', { offers: [FED] }],
  [201, { offers: 'none' }, 'ErrorScreen'],
  [202, { offers: [FED], reserved: true }, 'DirectCardReserved', { data: FED }],
  [202, { offers: [FED] }, 'CardOfferReserved', { data: FED }],
  [202, { reserved: true }, 'ErrorScreen'],
  [206, { missingData: [], processingData: [] }, 'IneligibleUsers'],
  [410, {}, 'OfferExpired'],
  [412, declined('aadharPANNotLinked'), 'AadharPanNotLinked', { calledFrom: 'ApplicationStatus' }],
  [412, declined('DEDUPE', 'UnapprovedCity'), 'LocationUnserviceable'],
  [412, declined('DEDUPE'), 'EmptyScreen', { reason: 'DEVICE_DEDUPE' }],
  [412, declined('PAN_EXISTS'), 'IneligibleUsers', { reason: 'panExists' }],
  [412, {}, 'IneligibleUsers'],
  [417, {}, 'BasicDetails'],
  [422, {}, 'IneligibleUsers'],
  [500, {}, 'ErrorScreen'],
])(
  'if the request for the bank’s decision on the application returns %i %j, %s opens',
  async (status, body, route, ...[params]) => {
    await open();
    // Starts as true, so that the last assertion can tell a flag that was reset from one that was
    // left alone.
    GLOBAL_DATA.hasLockedOffer = true;
    decide(status, body);
    jest.advanceTimersByTime(5000);
    await waitFor(() => expect(navigate).toHaveBeenCalled());
    expect(navigate).toHaveBeenCalledTimes(1);
    const [opened, given] = navigate.mock.calls[0];
    expect(opened).toBe(route);
    if (params) expect(given).toMatchObject(params);
    // After these decisions, the app still has to tell the applicant whether the bank has kept the chosen offer.
    expect(GLOBAL_DATA.hasLockedOffer).toBe([201, 417, 500].includes(status));
  },
);

test.each([
  ['IDIB', [['This offer is from Federal Bank, not from IDIB Bank.', 'long']]],
  ['FED', []],
  ['NEW', []],
  [null, []],
])(
  'if the applicant has chosen the bank %s and gets an offer from Federal Bank, these messages appear: %j',
  async (chosen, messages) => {
    const toasts = jest.spyOn(toast, 'show').mockReturnValue();
    await open();
    GLOBAL_DATA.preLockedBank = chosen;
    // Two identical offers arrive, but at most one message may appear, because
    // `tellAboutOtherBank` clears `preLockedBank` the first time.
    decide(200, { offers: [FED] }, 2);
    await page().getTheUnderWritingStatus();
    await page().getTheUnderWritingStatus();
    expect(navigate).toHaveBeenCalledWith('DirectOfferScreen', expect.anything());
    expect(toasts.mock.calls).toEqual(messages);
  },
);

test('the card application ends if the applicant’s credit report is still missing after nine requests', async () => {
  await open();
  await keepRetryCount('cibilRetryCount', 1);
  page().refresh();
  await waitFor(() => expect(page().isLoading).toBe(false));
  // One request is below the limit of nine, so CIBIL counts as "Retry". Identity is missing too,
  // which makes the value "RSRS", and the applicant stays on the page.
  expect(page().statusData).toMatchObject({ missingData: ['CCM', 'CPM'], cibilRetryCount: 1 });
  expect(navigate).not.toHaveBeenCalled();

  // With nine requests and only "CCM" missing, the value becomes "NSSS", which `getCibilNotFound`
  // has to recognize.
  await keepRetryCount('cibilRetryCount', 9);
  decide(206, { missingData: ['CCM'], processingData: [] });
  page().refresh();
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('EmptyScreen', { reason: 'CIBIL_NOT_FOUND' }));
});

test('while the bank decides on a card application, the app requests the status at most six times', async () => {
  const leave = await open();
  // Queues one response more than the six expected requests, so that a seventh request would get
  // the same answer and show up in the count.
  decide(306, {}, 7);
  for (let asked = 1; asked <= 6; asked++) {
    jest.advanceTimersByTime(5000);
    await waitFor(() => expect(requests('underwritingStatus')).toHaveLength(asked));
    // The first five responses raise the count from 0 to 5. The sixth finds it at `MAX_RETRIES`,
    // leaves it there and opens the next page instead.
    await waitFor(() => expect(page().retryCount).toBe(Math.min(asked, 5)));
  }
  await waitFor(() =>
    expect(navigate).toHaveBeenCalledWith('OnboardingProcessing', { reason: 'ApplicationOfferProcessing' }),
  );
  leave();

  navigate.mockClear();
  // Entering starts the delay before a request, and leaving at once must cancel it. The count
  // therefore stays at six after 20 seconds.
  const leaveAgain = page().enter({ navigation });
  leaveAgain();
  jest.advanceTimersByTime(20_000);
  expect(requests('underwritingStatus')).toHaveLength(6);
});

test.each([
  [5, 'DirectOfferScreen'],
  [6, 'ErrorScreen'],
])('after %i failed requests for the bank’s decision on the application, %s opens', async (lost, end) => {
  await open();
  // With five failures, the sixth request gets the offer. With six, the offer is still waiting in
  // the queue when the error page opens.
  decide(0, undefined, lost);
  decide(200, { offers: [FED] });
  for (let asked = 1; asked <= 6; asked++) {
    expect(navigate).not.toHaveBeenCalled();
    jest.advanceTimersByTime(5000);
    await waitFor(() => expect(requests('underwritingStatus')).toHaveLength(asked));
    // If the sixth request succeeds, it resets the number of failed requests.
    if (asked <= 5) await waitFor(() => expect(page().failureCount).toBe(asked));
  }
  // Compares the whole list of routes, so a second navigation would fail the test too.
  await waitFor(() => expect(navigate.mock.calls.map(([route]) => route)).toEqual([end]));
});

test('while the bank decides on a card application, a single failed request doesn’t open an error page', async () => {
  await open();
  decide(306, {}, 5);
  // Brings `retryCount` to its maximum of 5. The failure that follows has its own count, so it
  // must not be taken for the sixth retry.
  for (let asked = 1; asked <= 5; asked++) await page().getTheUnderWritingStatus();
  decide(0);
  await page().getTheUnderWritingStatus();
  expect(navigate).not.toHaveBeenCalled();
  decide(200, { offers: [FED] });
  jest.advanceTimersByTime(5000);
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('DirectOfferScreen', expect.anything()));
});

test('if the response to a card application gets lost, the app asks the applicant to send it again only after a minute, even if they restart the app', async () => {
  await open();
  timeScale.speed = 1;
  await readDrafts();
  markUnanswered();
  decide(417, {}, 4);
  await page().getTheUnderWritingStatus();
  jest.advanceTimersByTime(5000);
  await waitFor(() => expect(requests('underwritingStatus')).toHaveLength(2));

  // Imitates a restart: the session ends, the customer number is put back and the drafts are read
  // again. The wait must continue from the time of `markUnanswered` instead of starting anew.
  endSession();
  GLOBAL_DATA.customerNo[0] = personNamed('anil').customerNo;
  await readDrafts();
  page().enter({ navigation });
  // Moves the date without firing timers. About 55 seconds have now passed, 5 before and 50 here,
  // so the app must still wait. The next 5 seconds complete the minute.
  jest.setSystemTime(Date.now() + 50_000);
  await page().getTheUnderWritingStatus();
  expect(navigate).not.toHaveBeenCalled();
  jest.advanceTimersByTime(5000);
  await waitFor(() => expect(navigate.mock.calls).toEqual([['BasicDetails']]));
});

test('while the app waits for an application whose response was lost, single failed requests don’t open an error page', async () => {
  await open();
  markUnanswered();
  // Six failures in a row would open the error page. Here a 417 response follows each failure, and
  // a successful answer must set the count of failures back.
  for (let failed = 1; failed <= 6; failed++) {
    decide(0);
    await page().getTheUnderWritingStatus();
    decide(417, {});
    await page().getTheUnderWritingStatus();
  }
  expect(navigate).not.toHaveBeenCalled();
});

test('if the applicant has left the application status page, the bank’s decision doesn’t open another page', async () => {
  const leave = await open();
  decide(410, {});
  // The request is already under way when the page is left. Awaiting it afterwards makes sure that
  // the response has been handled before the test checks that nothing opened.
  const answer = page().getTheUnderWritingStatus();
  leave();
  await answer;
  expect(navigate).not.toHaveBeenCalled();
});

test('if the session expires while the status of a card application is loading, the app asks the applicant to log in', async () => {
  await open();
  // `processApplicationData` would open the error page for a status that it doesn't know, so a 401
  // must be dealt with before it gets there.
  decide(401);
  await page().getTheUnderWritingStatus();
  expect(useSessionExpiry.getState().isExpired).toBe(true);
  expect(navigate).not.toHaveBeenCalled();
});

describe('retry of a credit report', () => {
  async function openRows() {
    await open();
    // Uses the sandbox's own response, in which the CIBIL report is missing, and leaves exactly
    // one status request on record.
    await page().getTheUnderWritingStatus();
    expect(page().isLoading).toBe(false);
  }

  test('if a card applicant’s credit report is missing, the applicant can press "Retry" to request the report', async () => {
    await openRows();
    await page().generateReport('CIBIL');
    await waitFor(() =>
      expect(page().statusData).toMatchObject({ missingData: ['CPM'], cibilRetryCount: 1 }),
    );
    // Reads the count from `getRetryCount` as well, to show that it was stored and not only
    // changed on the page.
    expect(await getRetryCount()).toMatchObject({ cibilRetryCount: 1 });
    expect(requests('creditReport')[0].body).toEqual({ reportType: 'CIBIL' });
  });

  test('on the next day, the applicant can press "Retry" again for a credit report that wasn’t found', async () => {
    await keepRetryCount('cibilRetryCount', 2);
    await openRows();
    expect(page().statusData?.cibilRetryCount).toBe(2);
    // The count of 2 belongs to the previous day now, so the next retry gives 1 instead of 3.
    jest.setSystemTime(Date.now() + 24 * 60 * 60 * 1000);
    await page().generateReport('CIBIL');
    await waitFor(() => expect(page().statusData?.cibilRetryCount).toBe(1));
    // Older versions of the app stored the count without a day.
    await keyValueStore.set('cibilRetryCount', '2');
    await page().getTheUnderWritingStatus();
    expect(page().statusData?.cibilRetryCount).toBe(0);
  });

  test('an unanswered question of the credit bureau doesn’t use up one of the applicant’s attempts to get a credit report', async () => {
    await openRows();
    const body = { questionKey: 'q1', mobile: '9876500061', kba: null, questions: null };
    mockNextResponse({ key: 'creditReport', status: 200, body });
    await page().generateReport('CIBIL');
    expect(navigate).toHaveBeenCalledWith('CibilOtp', expect.anything());
    // Still only the request from `openRows`: a question from the bureau doesn't make the page
    // load the status again.
    expect(requests('underwritingStatus')).toHaveLength(1);
    // The question's page opens again if the applicant has left it, for example by pressing a notification.
    navigate.mockClear();
    await page().getTheUnderWritingStatus();
    expect(navigate.mock.calls).toEqual([['CibilOtp', expect.anything()]]);
    expect(await keyValueStore.get('cibilRetryCount')).toBeNull();
  });

  test.each([
    [0, undefined, false],
    [500, {}, false],
    [200, { dailyAttemptsExceeded: true }, true],
  ])(
    'if the request to retry the credit report returns %i %j, the page stops loading and doesn’t count the retry',
    async (status, body, hasSheet) => {
      await openRows();
      const toasts = jest.spyOn(toast, 'show').mockReturnValue();
      mockNextResponse({ key: 'creditReport', status, body });
      await page().generateReport('EXPERIAN');
      expect(page()).toMatchObject({ experianLoading: false, isLoading: false, retryModal: hasSheet });
      expect(page().statusData?.experianRetryCount).toBe(0);
      // The applicant sees either the sheet or the toast, never both.
      expect(toasts.mock.calls).toEqual(hasSheet ? [] : [['Service Unavailable', 'long']]);
    },
  );
});

// The upper limits are inclusive: a CIBIL score of 700 is still "VP", and an Experian score of 790
// is still "G". Scores may also be strings, so "731" and "791" give "G" and "E". In the last row,
// "NA" comes from the score 299 alone, because "none" isn't a number and adds nothing.
test.each([
  [700, 790, 'VPG'],
  ['731', '791', 'GE'],
  [299, 'none', 'NA'],
])(
  'analytics receives the CIBIL score %p and the Experian score %p as the ranges %s',
  (cibilScore, experianScore, bands) => expect(getEventString({ cibilScore, experianScore })).toBe(bands),
);
