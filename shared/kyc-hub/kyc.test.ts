/*
 * Checks which pages the KYC logic opens for the backend's answers, and tests the working hours
 * and the closing URLs. The tests call the `kyc` object with a mocked navigation and queued
 * responses, then compare the recorded calls or the stored state. The whole list of calls is
 * compared, so an additional navigation fails a test too.
 */
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { mockNextResponse, phone, signInAs } from '../../sandbox/testing';
import { useKycData } from './KycData';
import { kyc } from './kyc';

const navigate = jest.fn();
const navigation: AppNavigation = { navigate, replace: jest.fn(), goBack: jest.fn(), currentRouteName: '' };

// `navigate` is shared by all tests, so calls from an earlier row would otherwise show up in the
// next comparison.
beforeEach(async () => {
  navigate.mockClear();
  await signInAs('asha');
});

const modes = (body: unknown, status = 200) => mockNextResponse({ key: 'kycModes', status, body });
/**
 * The expected values are argument lists of `navigate`, in the form in which Jest records calls.
 */
const inHub = ['KycLandingPage'];
const checking = ['OnboardingProcessing', { reason: 'kyc' }];
const comparing = ['OnboardingProcessing', { reason: 'posidex' }];
const rewound = [
  'OfferRewind',
  { offerType: 'AADHAAR_NOT_LINKED', navObj: ['EmptyScreen', { reason: 'AADHAAR_NOT_LINKED' }] },
];

// Each row holds the response data, the call expected after creating the card holder and the one
// after creating the card. "constructor" is a name that plain objects inherit, so that row fails
// if the router looks up a status without `Object.hasOwn`.
test.each([
  [{ kycStatus: 'REJECTED' }, ['KycFailed'], comparing],
  [{ kycStatus: 'INPROGRESS', kycMode: 'VIDEO_KYC' }, inHub, checking],
  [{ kycStatus: 'INPROGRESS', kycMode: 'PHYSICAL_KYC' }, ['KycPending'], checking],
  [{ kycStatus: 'STEP_UP', kycMode: 'AADHAAR_EKYC_WEB' }, inHub, inHub],
  [{ kycStatus: 'STEP_UP', kycMode: 'PHYSICAL_KYC' }, ['StartPkyc'], ['StartPkyc']],
  [{ kycStatus: 'STEP_UP', kycMode: 'ADHAAR_XML' }, ['StartAadharKyc'], ['StartAadharKyc']],
  [{ kycStatus: 'STEP_UP', kycMode: 'PALM_READING' }, ['ErrorScreen'], ['ErrorScreen']],
  [{ kycStatus: 'STEP_UP' }, checking, ['ErrorScreen']],
  [{ kycStatus: 'REWIND', rewindRejectReason: 'AADHAAR_NOT_LINKED' }, rewound, ['ErrorScreen']],
  [{ kycStatus: 'constructor' }, ['ErrorScreen'], ['ErrorScreen']],
  // Without a status, the app fetches the KYC methods.
  [{}, ['StartPkyc'], comparing],
])(
  'if the KYC status is %j, creating the card holder opens %j, and creating the card opens %j',
  async (data, holder, card) => {
    // Only the row without a status uses this response, when the card holder step fetches the
    // methods.
    modes(['PHYSICAL_KYC']);
    const res = { status: 412, data };
    await kyc.handleKycForCardholderCreate({ res, navigation });
    await kyc.handleKycForCardCreation({ res, navigation });
    expect(navigate.mock.calls).toEqual([holder, card]);
  },
);

// Each row holds the body, the HTTP status, the page and the active method. The first method
// decides: with PHYSICAL_KYC first, the active method stays null, because that method has no card
// on the KYC page.
test.each([
  [['VIDEO_KYC', 'PHYSICAL_KYC'], 200, 'KycLandingPage', 'VIDEO_KYC'],
  [['PHYSICAL_KYC', 'VIDEO_KYC'], 200, 'StartPkyc', null],
  [['PALM_READING'], 200, 'ErrorScreen', null],
  [[], 200, 'ErrorScreen', null],
  [{ kycStatus: 'REWIND' }, 412, 'OfferRewind', null],
  [{}, 412, 'OfferRewind', null],
  [{ kycStatus: 'REJECTED' }, 412, 'ErrorScreen', null],
  [{}, 500, 'ErrorScreen', null],
])(
  'if the request for the KYC methods returns %j with status %i, %s opens',
  async (body, status, route, mode) => {
    modes(body, status);
    await kyc.getKycModes({ navigation });
    expect(navigate.mock.calls.map(([name]) => name)).toEqual([route]);
    // A row that expects null can follow one that stored VIDEO_KYC, so the rows rely on a fresh
    // state.
    expect(useKycData.getState().currentKycMode).toBe(mode);
  },
);

test('`checkForOutsideWorkingHours` returns true on holidays, because no agents for KYC video calls are working then', () => {
  const workingHours = { startTime: '00:00', endTime: '23:59', nextAvailableDate: 'tomorrow' };
  // Months count from 0, so this is noon on 5 March 2026. That lies between 00:00 and 23:59, so
  // below only `holiday` changes the result.
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 12) });
  // Before any hours are set, the initial state counts as outside the working hours.
  expect(kyc.checkForOutsideWorkingHours()).toBe(true);
  kyc.setData({ workingHours: { ...workingHours, holiday: true } });
  expect(kyc.checkForOutsideWorkingHours()).toBe(true);
  kyc.setData({ workingHours: { ...workingHours, holiday: false } });
  expect(kyc.checkForOutsideWorkingHours()).toBe(false);
  jest.useRealTimers();
});

test('`createVkycClosingUrls` throws an error if the applicant’s bank is unknown', async () => {
  GLOBAL_DATA.bankCode = null;
  expect(() => kyc.createVkycClosingUrls()).toThrow('Bank Code Not Fount');
  // The error about the missing appointment is caught inside `kyc`, so this call resolves and the
  // empty list shows that nothing was scheduled.
  await kyc.triggerLocalNotification();
  expect(phone.scheduledNotifications).toEqual([]);
  GLOBAL_DATA.bankCode = 'SBM';
  kyc.createVkycClosingUrls();
  expect(useKycData.getState().VkycClosingUrl.CLOSE).toMatch(/\/sbm\/vkyc\/close$/);
});
