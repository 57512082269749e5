/*
 * Tests processSkipToUPI when the backend stores the choice and when it refuses. The mocked
 * navigation and the SETUP listener write to one shared array, so a single comparison proves both
 * what happened and in which order.
 */
import { NavigationService } from '../../core/navigation/NavigationService';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../core/session/sessionExpiry';
import { mockNextResponse, phone, signInAs } from '../../sandbox/testing';
import { RupayActivation } from '../card/rupay/RupayActivation';
import { useOpenDashboard } from './useOpenDashboard';

const events: string[] = [];
const skip = () => useOpenDashboard.getState().processSkipToUPI();

beforeEach(async () => {
  await signInAs('yash');
  events.length = 0;
  jest
    .spyOn(NavigationService.prototype, 'navigate')
    .mockImplementation((name) => void events.push(`open ${name}`));
});
afterEach(() => jest.restoreAllMocks());

test('if a customer chooses to use only UPI, the app opens the UPI home page and starts the UPI setup', async () => {
  const stop = RupayActivation.eventSubscriber.addListener('SETUP', () => events.push('set up'));
  // The SDK doesn't start in this test, yet the result is still true, because processSkipToUPI
  // catches that error and carries on.
  phone.upiSdkStarts = false;
  expect(await skip()).toBe(true);
  stop();
  expect(events).toEqual(['open OpenDashboard', 'set up']);
  expect(GLOBAL_DATA.skipToUpi).toBe('APPROVED');
  expect(useOpenDashboard.getState().uiState).toBe('HIDDEN');
});

// Columns: HTTP status, expected return value, expected session expiry. A 401 returns true
// although nothing was saved, because the method returns isSessionExpired(error).
test.each([
  [500, false, false],
  [0, false, false],
  // For status 401, the app shows the dialog for an expired session.
  [401, true, true],
])(
  'if the request to use UPI without a credit card fails with the HTTP status %i, the customer’s choice isn’t saved',
  async (status, isHandled, isExpired) => {
    mockNextResponse({ key: 'updateSkipToUpi', status });
    expect(await skip()).toBe(isHandled);
    expect(useSessionExpiry.getState().isExpired).toBe(isExpired);
    expect(GLOBAL_DATA.skipToUpi).toBe('PENDING');
    expect(events).toEqual([]);
  },
);
