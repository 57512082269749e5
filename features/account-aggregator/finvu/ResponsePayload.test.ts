/*
 * Checks how replies of the account aggregator become statuses, and how consent details become
 * texts. The first test calls the parsers in `ResponsePayload` directly, without a connection, and
 * also checks that none of its replies changes the session data. The other tests pass plain values
 * to the helpers in `consentTexts`, so the expected strings fix the exact wording and rounding.
 */
import { consentTextsOf, durationInWords, sentenceCase } from './consentTexts';
import { type ReplyName, ResponsePayload } from './ResponsePayload';
import type { SessionData } from './SessionData';

const session: SessionData = {
  finvuId: 'asha@aa',
  mobileNumber: '9876500001',
  registeredMobileNumber: '9876500001',
  consentHandle: 'h-1',
};
const SID = { sid: 'sid-1' };

// `RECORD-NOT-FOUND` only leads to DISCOVER if `LinkedAccounts` is present, because missing fields
// are checked before the status. An empty list of discovered accounts is still a SUCCESS, whereas
// an object in its place gives NOT_FOUND.
test.each<[ReplyName, object, object, string]>([
  ['loginOtp', {}, { status: 'SEND', otpReference: '' }, 'FAILED'],
  ['loginOtpVerify', {}, { status: 'SUCCESS', userId: 'asha@aa' }, 'FAILED'],
  ['loginOtpVerify', SID, { status: 'FAILURE', userId: 'asha@aa' }, 'FAILED'],
  ['userLinkedAccount', {}, { status: 'RECORD-NOT-FOUND', LinkedAccounts: [] }, 'DISCOVER'],
  ['userLinkedAccount', {}, { status: 'RECORD-NOT-FOUND' }, 'FAILED'],
  ['userLinkedAccount', {}, { status: 'SUCCESS', LinkedAccounts: [] }, 'DISCOVER'],
  ['userLinkedAccount', {}, { status: 'PENDING', LinkedAccounts: [{}] }, 'FAILED'],
  ['discover', {}, { status: 'SUCCESS', DiscoveredAccounts: [] }, 'SUCCESS'],
  ['discover', {}, { status: 'SUCCESS', DiscoveredAccounts: {} }, 'NOT_FOUND'],
  ['discover', {}, { status: 'FAILURE', DiscoveredAccounts: [] }, 'FAILED'],
  ['linking', {}, { status: 'SUCCESS' }, 'FAILED'],
  ['mobileVerification', {}, { status: 'ACCEPT' }, 'FAILED'],
  ['mobileVerificationVerify', {}, { status: 'SEND' }, 'FAILED'],
  ['mobileVerificationVerify', {}, { status: 'ACCEPT' }, 'SUCCESS'],
  ['consentRequestDetailsResponse', {}, { status: 'REQUESTED' }, 'FAILED'],
])(
  'the account aggregator’s reply %s with the header %j and the payload %j is converted to the status %s',
  (name, header, payload, status) => {
    // The parsers write into the object they receive, and all rows share it, so the comparison
    // needs a copy.
    const before = { ...session };
    expect(ResponsePayload[name]({ header, payload }, session)).toMatchObject({ status });
    expect(session).toEqual(before);
  },
);

test('for a consent to share bank data, `consentTextsOf` returns texts such as "Periodic consent till December 2025"', () => {
  // Noon in UTC is the same calendar day in nearly all time zones, so the expected dates hardly
  // depend on where the test runs.
  const details = {
    Purpose: { text: 'To show your balances' },
    fetchType: 'PERIODIC',
    Frequency: { value: 1, unit: 'MONTH' },
    DataLife: { value: 1, unit: 'YEAR' },
    DataDateTimeRange: { from: '2025-01-01T12:00:00.000Z', to: '2025-12-31T12:00:00.000Z' },
  };
  expect(consentTextsOf(details)).toEqual({
    purposeText: 'To show your balances',
    consentHeaderText: 'Periodic consent till December 2025',
    frequency: { header: 'Periodic', subText: 'Information will be fetched every a month' },
    dataTimeRange: {
      header: 'From 1st Jan 2025 to 31st Dec 2025',
      subText: 'Information will be fetched for a year',
    },
  });
  expect(consentTextsOf({ ...details, fetchType: undefined }).consentHeaderText).toBe(
    'Consent till December 2025',
  );
  expect(consentTextsOf({ fetchType: 'ONETIME', Frequency: { value: 0, unit: 'DAY' } })).toMatchObject({
    consentHeaderText: 'Onetime consent',
    frequency: { subText: '' },
    dataTimeRange: { header: '', subText: '' },
  });
});

test('in a consent to share bank data, a period of 90 days is shown as "3 months"', () => {
  // 90 days are divided by 30 and give 3 months. 18 months are 1.5 years, which is rounded to 2.
  // Weeks are first converted to days, and 14 days are too few for a month.
  const durations = [
    [1, 'HOUR'],
    [30, 'DAY'],
    [90, 'DAYS'],
    [2, 'WEEK'],
    [18, 'MONTH'],
    [24, 'MONTH'],
    [1, 'INF'],
  ];
  expect(durations.map(([value, unit]) => durationInWords({ value, unit }))).toEqual([
    'an hour',
    'a month',
    '3 months',
    '14 days',
    '2 years',
    '2 years',
    '',
  ]);
  expect(['TERM_DEPOSIT', 'termDeposit', 'Periodic', undefined].map(sentenceCase)).toEqual([
    'Term deposit',
    'Term deposit',
    'Periodic',
    '',
  ]);
});
