/*
 * Checks what `EventLogger` shows to the customer and what it records. Crash reports and analytics
 * events both arrive in `phone.reports`, and the exact counts need that list to be empty when a
 * test starts.
 */
import { analytics } from '../../platform/analytics';
import { crashReports } from '../../platform/crashReports';
import { toast } from '../../platform/toast';
import { phone } from '../../sandbox/testing';
import { createQuorvelError } from '../errors/errorFactory';
import { EventLogger } from './EventLogger';

// Without this, the mocks that throw would stay in place for later tests.
afterEach(() => jest.restoreAllMocks());

test('`EventLogger.errorLog` shows a toast with `errMsg`, but without details of the error', () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  EventLogger.errorLog({
    error: new Error('at https://10.0.0.1/a?token=secret'),
    errMsg: 'Please try again',
    funcName: 'f',
    fileName: 'F',
  });
  EventLogger.errorLog();
  EventLogger.errorLog({
    showMessage: false,
    type: 'API',
    respStatus: 500,
    funcName: 'getData',
    fileName: 'StatusScreen',
  });
  expect(show.mock.calls).toEqual([
    ['Please try again', 'long'],
    ['Error in Service', 'long'],
  ]);
  // The first report has lost the URL's query. The call without arguments counts as `CATCH` with
  // empty names, which leaves the double spaces. A report of type `API` contains the status
  // instead of the error.
  expect(phone.reports.map(({ name }) => name)).toEqual([
    'Error in f in F | Error: at https://10.0.0.1/a',
    'Error in  in  | ',
    'Resp 500 in getData in StatusScreen',
  ]);
});

test('analytics events don’t contain the response of a failed request', () => {
  const error = createQuorvelError('Invalid Resp 500', 'Bill', 'ValidatorFailed', { body: 'secret' });
  EventLogger.errorEvent({ pageName: 'Home', methodName: 'load', error });
  EventLogger.logQuorvelUpiSdk({
    type: 'SDK_LOG_STREAM',
    payload_action: 'pay',
    payload_signature: 'secret',
  });
  // The error is logged as its text, without the body, and `payload_signature` is dropped because
  // `SDK_FIELDS` doesn't list it.
  expect(phone.reports).toHaveLength(2);
  expect(phone.reports[0].params).toMatchObject({ error: 'ValidatorFailed: Invalid Resp 500' });
  expect(phone.reports[1].params).toEqual({ type: 'SDK_LOG_STREAM', payload_action: 'pay' });
});

test('logging an event never throws, even if the analytics service fails', () => {
  const broken = () => {
    throw new Error('No service');
  };
  jest.spyOn(analytics, 'event').mockImplementation(broken);
  // `statusEvent` reports a failed analytics call to the crash reports, so this second failure
  // must be caught too.
  jest.spyOn(crashReports, 'record').mockImplementation(broken);
  EventLogger.pageEvent({ pageName: 'Home' });
  EventLogger.statusEvent({ statusKey: 'a', statusValue: 1 });
  EventLogger.errorLog({ showMessage: false });
});
