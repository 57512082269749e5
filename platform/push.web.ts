import { PlatformError } from './PlatformError';
import type { Push } from './push';

/** Browsers receive no push messages. `getToken` rejects, as on a phone whose owner has refused notifications. */
export const push: Push = {
  onBackgroundMessage() {},
  onMessage: () => () => {},
  onTokenRefresh: () => () => {},
  getToken: () => Promise.reject(new PlatformError('refused', 'A browser can’t receive push messages')),
  hasPermission: async () => 0,
  requestPermission: async () => 0,
  getInstallationId: async () => null,
};
