/*
 * Checks which analytics events are captured while the remote switch is off, and which errors
 * callers receive for incomplete events. The tests compare the names in `phone.reports`.
 */
import { phone } from '../../sandbox/testing';
import { remoteConfigValues } from '../config/remoteConfigValues';
import { amplitudeEvents, amplitudeLogEvent } from './amplitudeLogEvent';
import { postHogCapture, posthogAsync } from './postHogCapture';

const captured = () => phone.reports.map(({ name }) => name);

// Until the client is ready, events fail with "Product analytics is not initialised".
beforeEach(() => posthogAsync);
afterEach(() => {
  // All tests share this object, so the switch must not stay on.
  remoteConfigValues.trackEventsOnPostHog = false;
});

test('if product analytics is switched off, `postHogCapture` captures no pages, touches or user properties', async () => {
  await Promise.all([
    postHogCapture.screen({ pageName: 'Page_FirstScreen' }),
    postHogCapture.tocuhEvent({ action: 'Action_GetStarted', pageName: 'WelcomeScreen' }),
    postHogCapture.updateUserProperties({ customerNo: 'CU1' }),
    postHogCapture.logout(),
    postHogCapture.statusEvent({ statusKey: 'a' }),
  ]);
  amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: 'Home' });
  // `statusEvent` bypasses `whenSwitchedOn`, so "Status" is captured anyway.
  expect(captured()).toEqual(['Status', 'screen_viewed']);
});

test('a product analytics event is rejected if its page name or its action is missing', async () => {
  remoteConfigValues.trackEventsOnPostHog = true;
  await expect(postHogCapture.tocuhEvent({ action: 'Action_GetStarted' })).rejects.toThrow(
    'Page not provided',
  );
  // `conversion` takes its action from `status`, which is missing here.
  await expect(postHogCapture.conversion({ pageName: 'Home' })).rejects.toThrow('Action not provided');
  expect(captured()).toEqual([]);
});
