/*
 * Runs the real `notifications` module against a simulated `expo-notifications` and checks which
 * responses `getInitialNotification` returns. Each case sets `mockResponse`, loads a fresh module
 * and then subscribes. This order matters, because the first subscription reads the last response.
 */
import type { NotificationResponse } from 'expo-notifications';
import type { AppNotifications } from './notifications';

let mockResponse: NotificationResponse | null = null;
jest.mock('expo-notifications', () => ({
  getLastNotificationResponse: () => mockResponse,
  clearLastNotificationResponse() {},
  setNotificationHandler() {},
  addNotificationResponseReceivedListener() {},
  addNotificationReceivedListener() {},
}));

test.each([
  ['a tap on the notification', 'expo.modules.notifications.actions.DEFAULT', true],
  ['the button of a page', 'Rewards', true],
  ['the button "MARK AS READ"', 'read', false],
  ['clearing the notification', 'com.apple.UNNotificationDismissActionIdentifier', false],
])(
  '`getInitialNotification` returns the last notification, unless the customer only dismissed it or marked it as read: %s',
  async (_, actionIdentifier, opensPage) => {
    // With `trigger: null`, `eventOf` doesn't treat the tap as possibly faked and goes on to
    // `actionIdentifier`. The data contains no stored notification, so "read" matches no button
    // and becomes `pressAction: { id: 'read' }`, for which `getInitialNotification` returns null.
    const request = { identifier: 'n1', content: { data: { redirectionType: 'SCREEN' } }, trigger: null };
    // The library's objects have many more fields, but the app reads only these.
    mockResponse = {
      actionIdentifier,
      notification: { date: 1, request },
    } as unknown as NotificationResponse;
    let own: AppNotifications | undefined;
    // Loads the real module, because tests use the simulated phone otherwise.
    jest.isolateModules(() => {
      own = require('./notifications').notifications;
    });
    own?.onForegroundEvent(() => {});
    expect((await own?.getInitialNotification()) !== null).toBe(opensPage);
  },
);
