import { PlatformError } from './PlatformError';
import type { Push } from './push';

/** A browser takes no push messages: a caller who asks for a token is refused, as on a phone that forbids them. */
export const push: Push = {
  onBackgroundMessage() {},
  onMessage: () => () => {},
  onTokenRefresh: () => () => {},
  getToken: () => Promise.reject(new PlatformError('refused', 'No push messages in a browser')),
  hasPermission: async () => 0,
  requestPermission: async () => 0,
  getInstallationId: async () => null,
};
