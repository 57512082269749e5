import type { AppNotifications } from './notifications';

/** A browser shows no notifications of the app: the customer has not allowed them. */
export const notifications: AppNotifications = {
  createChannel: async () => {},
  getChannels: async () => [],
  setCategories: async () => {},
  onBackgroundEvent() {},
  onForegroundEvent: () => () => {},
  display: async ({ id = '' }) => id,
  cancel: async () => {},
  cancelAll: async () => {},
  schedule: async ({ id = '' }) => id,
  setBadge: async () => {},
  getSettings: async () => ({ authorized: false }),
  requestPermission: async () => ({ authorized: false }),
  getInitialNotification: async () => null,
};
