/*
 * Checks the body that `checkNotificationPermission` posts for each platform and permission, and
 * that a failing request doesn't make it reject.
 */
import { os } from '../../../platform/os';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { checkNotificationPermission } from './checkNotificationPermission';

const blocked = { transactional: false, default: false };

test.each([
  ['android', 'granted', { transactional: true, default: false }],
  ['android', 'denied', blocked],
  ['ios', 'ask', { default: true }],
  ['ios', 'denied', { default: false }],
] as const)(
  'after a login on %s with the notification permission "%s", the app sends the notification settings %j',
  async (name, permission, notificationPreferences) => {
    await signInAs('asha');
    os.name = name;
    phone.permissions.POST_NOTIFICATIONS = permission;
    // The blocked `default` channel makes the platforms differ: Android sends false for it even if
    // the permission is granted, while iOS ignores the channels and sends true for "ask".
    phone.channels = [
      { id: 'transactional', blocked: false },
      { id: 'default', blocked: true },
    ];
    await checkNotificationPermission('c-100');
    expect(requests('pushNotificationStatus')[0].body).toEqual({
      notificationPreferences,
      customerNo: 'c-100',
    });
  },
);

test('the login continues if the request with the notification settings fails', async () => {
  mockNextResponse({ key: 'pushNotificationStatus', status: 0 });
  // Failures are only logged, so the promise resolves without a value. The customer number may be
  // null.
  await expect(checkNotificationPermission(null)).resolves.toBeUndefined();
});
