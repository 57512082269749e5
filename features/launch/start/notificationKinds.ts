import {
  type NotificationCategory,
  type NotificationChannel,
  notifications,
} from '../../../platform/notifications';

const loud = { importance: 'high', lights: true, vibration: true, badge: true } as const;

/** Android notification channels. The customer can turn each one off in the phone's settings. */
const channels: NotificationChannel[] = [
  { id: 'transactional', name: 'Transactional Alerts', sound: 'default', ...loud },
  { id: 'default', name: 'Default Channel', sound: 'default' },
  { id: 'transactional-approved', name: 'Approved Transaction Alerts', sound: 'metal', ...loud },
];

/**
 * Returns a notification category with two buttons: `title` and "MARK AS READ". `action` is the name of the page that
 * the first button opens, or "dispute".
 */
const withAction = (id: string, action: string, title: string): NotificationCategory => ({
  id,
  actions: [
    { id: action, title, foreground: true },
    { id: 'read', title: 'MARK AS READ' },
  ],
});

const categories = [
  withAction('purchase', 'dispute', 'DISPUTE'),
  withAction('purchase_decline', 'HomeScreen', 'OPEN APP'),
  withAction('refund', 'HomeScreen', 'TRACK'),
  withAction('repayment', 'HomeScreen', 'CHECK BALANCE'),
  withAction('payment_due', 'ConfirmAmount', 'PAY NOW'),
  withAction('rewards5x', 'Rewards', 'CHECK NOW'),
];

export async function registerNotificationKinds(): Promise<void> {
  for (const channel of channels) await notifications.createChannel(channel);
  await notifications.setCategories(categories);
}
