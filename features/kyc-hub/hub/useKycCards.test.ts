/*
 * Tests the state behind the KYC page against the sandbox backend. A test first sets the next
 * responses with `callIs` or `mockNextResponse`, then calls `open`, which signs a person in and
 * loads the page. Time is faked, so pages that open after a delay appear in `routes` only when a
 * test moves the clock.
 */
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { os } from '../../../platform/os';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { useKycData } from '../../../shared/kyc-hub/KycData';
import { kyc } from '../../../shared/kyc-hub/kyc';
import type { KycMode } from '../../../shared/kyc-hub/kycConfig';
import { useKycCards } from './useKycCards';

const navigate = jest.fn();
const isFocused = jest.fn(() => true);
const navigation = { navigate, replace: jest.fn(), goBack: jest.fn(), currentRouteName: '', isFocused };
const page = () => useKycCards.getState();
/**
 * Lists the pages opened through `navigate` since the last `mockClear`.
 */
const routes = () => navigate.mock.calls.map(([route]) => route);

async function open(person: string, mode: KycMode = 'VIDEO_KYC') {
  await signInAs(person);
  kyc.setActiveMode(mode);
  // Awaited, so the state is complete when `open` returns.
  await page().setActiveMode(navigation);
}
/**
 * The default hours include the faked noon. A call can therefore start unless `fields` or another
 * response prevents it.
 */
const callIs = (status: string, fields: object = {}) =>
  mockNextResponse({
    key: 'vkycStatus',
    status: 200,
    body: { status, startTime: '09:00', endTime: '18:00', ...fields },
  });

beforeEach(() => {
  // Months count from 0, so this is 5 March 2026 at 12:00. `nextTick` and `setImmediate` stay
  // real, so that asynchronous work can finish while the clock stands still.
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 12), doNotFake: ['nextTick', 'setImmediate'] });
  navigate.mockClear();
});
afterEach(() => {
  // Leaves the page so that an automatic start from one test can't reach the next.
  page().leave();
  jest.useRealTimers();
});

// Columns: the status from the backend, the status on the card and the pages opened. INACTIVE_MODE
// is the initial state, which remains if `readCall` returns no cards or throws, as it does for the
// unknown status NAPPING.
test.each([
  ['INITIATE_VKYC', 'INITIATE_VKYC', ['DeltaDetails']],
  ['VKYC_DONE_APPROVAL_PENDING', 'VKYC_DONE_APPROVAL_PENDING', []],
  ['IN_CALL', 'IN_CALL', []],
  ['AADHAAR_REQUIRED', 'INACTIVE_MODE', []],
  ['APPROVED', 'INACTIVE_MODE', ['StatusScreen']],
  ['REJECTED', 'INACTIVE_MODE', ['KycFailed']],
  ['NAPPING', 'INACTIVE_MODE', ['ErrorScreen']],
])(
  'if the status of the KYC video call is %s, the KYC page shows the call as %s and opens the pages %j',
  async (status, shown, opened) => {
    callIs(status);
    await open('farid');
    expect(page().VIDEO_KYC).toBe(shown);
    // Longer than the delays before the call and before `StatusScreen`, so both have ended.
    jest.advanceTimersByTime(5000);
    expect(routes()).toEqual(opened);
  },
);

test('if the session has expired, the KYC page shows only a loading spinner behind the login dialog', async () => {
  mockNextResponse({ key: 'vkycStatus', status: 401 });
  await open('farid');
  // Loading must not end here, or the cards would appear behind the dialog.
  expect(page().isLoading).toBe(true);
  expect(routes()).toEqual([]);
});

test('if the session expires while the applicant waits for a KYC video call, the app asks them to log in', async () => {
  callIs('IN_CALL');
  await open('farid');
  mockNextResponse({ key: 'agentAvailable', status: 401 });
  await page().getAgents(navigation);
  expect(useSessionExpiry.getState().isExpired).toBe(true);
  // Other failures of this request show AGENTS_TIMEOUT, but an expired session leaves the card
  // unchanged.
  expect(page().VIDEO_KYC).toBe('IN_CALL');
  expect(routes()).toEqual([]);
});

test.each(['vkycHolidayStatus', 'kycCardList'])(
  'a KYC video call can start even if the response of %s is empty',
  async (key) => {
    callIs('INITIATE_VKYC');
    mockNextResponse({ key, status: 200, body: {} });
    await open('farid');
    expect(page().isAboutToStart).toBe(true);
    expect(useKycData.getState().kycCardList).toContain('VIDEO_KYC');
    // The clock hasn't moved, so the call is about to start but its page isn't open yet.
    expect(routes()).toEqual([]);
  },
);

test('outside the agents’ working hours and on holidays, the KYC video call doesn’t start', async () => {
  // The working hours ended one minute before the faked noon.
  callIs('INITIATE_VKYC', { endTime: '11:59' });
  await open('farid');
  expect(page().VIDEO_KYC).toBe('OUTSIDE_WORKING_HOURS');
  mockNextResponse({ key: 'vkycHolidayStatus', status: 200, body: { holiday: true } });
  // Back to the default hours, so only the holiday can prevent the call now.
  callIs('INITIATE_VKYC');
  await page().setActiveMode(navigation);
  expect(page().VIDEO_KYC).toBe('OUTSIDE_WORKING_HOURS');
  jest.advanceTimersByTime(5000);
  expect(routes()).toEqual([]);
});

// The first free day counts, even if others follow. In the last row the request fails with status
// 500, and the text stays empty.
test.each([
  [['2026-03-05', '2026-03-06'], 'today'],
  [['2026-03-06'], 'tomorrow'],
  [['2026-03-09'], 'on 09 Mar'],
  [undefined, ''],
])('if the free days for a KYC video call are %j, the next free appointment is "%s"', async (days, text) => {
  mockNextResponse({ key: 'availableDates', status: days ? 200 : 500, body: { availableDates: days } });
  callIs('INITIATE_VKYC', { endTime: '11:59' });
  await open('farid');
  expect(useKycData.getState().workingHours.nextAvailableDate).toBe(text);
});

test('the KYC video call doesn’t start automatically if the applicant has left the page', async () => {
  callIs('INITIATE_VKYC');
  await open('farid');
  // Two things must stop the automatic start: leaving the page, as here, and opening the dialog
  // with the other KYC methods, as below.
  page().leave();
  jest.advanceTimersByTime(5000);
  callIs('INITIATE_VKYC');
  await page().setActiveMode(navigation);
  page().showOtherWays(true);
  jest.advanceTimersByTime(5000);
  expect(routes()).toEqual([]);
});

test('on iPhones, the app can ask the applicant for a second email ID before the KYC video call starts', async () => {
  os.name = 'ios';
  callIs('INITIATE_VKYC', { askAlternateEmail: true });
  await open('gitanjali');
  // The clock passes the usual delay, which shows that the call waits for the answer about the
  // email ID.
  jest.advanceTimersByTime(5000);
  expect(page().askAlternateEmail).toBe(true);
  expect(routes()).toEqual([]);
});

test('an applicant whose data is in the central KYC records needs no video call', async () => {
  // "constructor" is a property that JavaScript objects inherit. It must not be mistaken for a KYC
  // method.
  callIs('INITIATE_VKYC', { alternativeKyc: ['CKYC', 'constructor'] });
  await open('mukesh');
  jest.advanceTimersByTime(5000);
  expect(routes()).toEqual(['CkycStatus']);
  navigate.mockClear();
  callIs('IN_CALL');
  // If the request to use the central records fails, the page must finish loading and still offer
  // the video call.
  mockNextResponse({ key: 'optCkyc', status: 500 });
  await page().setActiveMode(navigation);
  expect(page()).toMatchObject({ isLoading: false, VIDEO_KYC: 'IN_CALL' });
});

// Columns: a name for the case, the page opened, the expected state and the response. The empty
// response object in the first row changes nothing about the sandbox's usual answer.
test.each([
  ['a free agent', 'KycLandingPage', { session: 'VIDEO_KYC' }, {}],
  ['busy agents', 'KycLandingPage', { VIDEO_KYC: 'AGENTS_TIMEOUT' }, { status: 412 }],
  ['no link', 'EmptyScreen', {}, { status: 500 }],
  [
    'an invalid response',
    'KycLandingPage',
    { VIDEO_KYC: 'AGENTS_TIMEOUT' },
    { status: 200, body: { agents: 1 } },
  ],
  ['no response', 'KycLandingPage', { VIDEO_KYC: 'AGENTS_TIMEOUT' }, { status: 0 }],
])(
  'if the request for a video call agent returns %s, %s opens and the KYC page has the state %j',
  async (_, route, state, answer) => {
    callIs('IN_CALL');
    await open('farid');
    mockNextResponse({ key: 'agentAvailable', ...answer });
    await page().getAgents(navigation);
    expect(page()).toMatchObject(state);
    expect(routes()).toEqual([route]);
  },
);

test('an applicant whose KYC video call was approved in the meantime doesn’t get a second call', async () => {
  callIs('IN_CALL');
  await open('farid');
  // This response is for `getAgents`, which reads the status again before it looks for an agent.
  // That is why no request for an agent is expected below.
  callIs('APPROVED');
  await page().getAgents(navigation);
  expect(requests('agentAvailable')).toHaveLength(0);
  expect(routes()).toEqual(['StatusScreen']);
});

test('if the applicant leaves the page while the app looks for a KYC agent, no video call opens', async () => {
  callIs('IN_CALL');
  await open('farid');
  // Applies to a single focus check. Later checks return true again.
  isFocused.mockReturnValueOnce(false);
  await page().getAgents(navigation);
  expect(page().session).toBeNull();
  expect(routes()).toEqual([]);
});

describe('end of the Aadhaar verification on the provider’s web page', () => {
  const end = async (bankCode: string, query: string) => {
    await open('farid', 'AADHAAR_EKYC_WEB');
    GLOBAL_DATA.bankCode = bankCode;
    // Opens the provider's page first, because the next line closes it with the address to which
    // the provider redirects.
    await page().aadharGetStarted(navigation);
    await page().handleWebViewClosing(navigation, { address: `https://www.quorvel.example/?${query}` });
    return requests('aadharWebStatus').at(-1)?.body;
  };

  // A usable transaction ID is sent alone, or for IDIB with the application and session IDs.
  // Otherwise the error fields are sent, with "null" or a missing value as an empty text. CSB
  // names its ID `reqData`. Encoded texts such as "Wrong+code" are passed on unchanged, and the
  // part after "#" isn't sent.
  test.each([
    ['SIB', 'transid=t.200&errorMessage=null&errorCode=null', { transactionId: 't.200' }],
    [
      'SBM',
      'transid=0&errorMessage=Wrong+code&errorCode=K%7C4',
      { errorMessage: 'Wrong+code', errorCode: 'K%7C4' },
    ],
    ['FED', 'errorMessage=null&errorCode=null', { errorMessage: '', errorCode: '' }],
    ['CSB', 'reqData=r.200&errorMessage=x', { transactionId: 'r.200' }],
    ['CSB', 'reqData=&errorMessage=x', { errorMessage: 'x', errorCode: '' }],
    [
      'IDIB',
      'transid=t.200&errorMessage=null&errorCode=null&app_id=a&sess_id=s#x',
      { transactionId: 't.200', applicationId: 'a', sessionId: 's' },
    ],
    ['IDIB', 'transid=0&app_id=a&sess_id=', { errorMessage: '', errorCode: '' }],
  ])(
    'the result of the Aadhaar verification by the bank %s (URL parameters "%s") is sent to the backend as %j',
    async (bankCode, query, body) => {
      expect(await end(bankCode, query)).toEqual(body);
    },
  );

  // The number goes into the transaction ID, such as "t.409", from which the sandbox takes its
  // answer. Only 200 moves the applicant on to the video call.
  test.each([
    ['200', 'VIDEO_KYC', []],
    ['409', 'AADHAAR_EKYC_WEB', []],
    ['412', 'AADHAAR_EKYC_WEB', ['OfferRewind']],
  ])(
    'after the Aadhaar provider’s web page has closed with status %s, the selected KYC method is %s',
    async (status, mode, opened) => {
      await end('SIB', `transid=t.${status}&errorMessage=null&errorCode=null`);
      expect(useKycData.getState().currentKycMode).toBe(mode);
      expect(routes()).toEqual(opened);
    },
  );

  test('if the response to an Aadhaar verification is lost, the verification is shown as pending, not as failed', async () => {
    // The backend may have accepted the verification although the app never hears of it, so FAILED
    // would claim too much.
    mockNextResponse({ key: 'aadharWebStatus', isLost: true });
    await end('SIB', 'transid=t.200&errorMessage=null&errorCode=null');
    expect(page().AADHAAR_EKYC_WEB).toBe('PENDING');
  });
});
