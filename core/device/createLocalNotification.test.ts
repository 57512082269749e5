/*
 * Schedules a reminder with the notification permission granted and blocked, then checks the toast
 * and the simulated phone's list of scheduled notifications. The permission changes the message,
 * not the scheduling.
 */
import { toast } from '../../platform/toast';
import { phone } from '../../sandbox/testing';
import { createLocalNotification } from './createLocalNotification';

test.each([
  ['granted', 'We will remind you'],
  ['blocked', 'To get this reminder, allow notifications in your phone’s settings'],
] as const)(
  'if the permission for notifications is %s, scheduling a reminder shows the toast "%s"',
  async (permission, text) => {
    phone.permissions.POST_NOTIFICATIONS = permission;
    const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
    // The reminder is due in a minute, so its time is still ahead when it's scheduled.
    await createLocalNotification({
      timeStamp: Date.now() + 60_000,
      title: 'Video KYC Appointment',
      body: 'Your call begins',
      channelId: 'default',
      successMsg: 'We will remind you',
      crashLog: 'Error in a test',
    });
    // Compares the most recent toast, which is the one the customer is left with.
    expect(show.mock.lastCall?.[0]).toBe(text);
    // The reminder is also scheduled without the permission, because the customer may still allow notifications before
    // it is due.
    expect(phone.scheduledNotifications).toHaveLength(1);
  },
);
