import type { AppNotifications } from './notifications';

/** The app shows no notifications in a browser, so this behaves as if the customer had not allowed them. */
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
