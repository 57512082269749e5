import type { AppNotifications } from './notifications';

/** Browsers show no notifications of the app. `getSettings` returns that notifications aren't allowed. */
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
