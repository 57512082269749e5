import { booleanAt } from '../../../../core/helpers/lookups';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { APIService } from '../../../../core/requests/APIService';
import { createSessionStore } from '../../../../core/stores/createSessionStore';

interface MessageDot {
  hasMessages: boolean;
  getNotificationStatus: () => Promise<void>;
  hide: () => void;
}

/**
 * Stores whether the customer has unread notifications, which the home tab shows as a dot on the bell. If the request
 * fails, the dot is hidden.
 */
export const useMessageDot = createSessionStore<MessageDot>((set) => ({
  hasMessages: false,

  async getNotificationStatus() {
    const request = new APIService(API_URLS.inboxNotificationStatus, {
      validator: (answer) => booleanAt('pending', answer) === true,
    });
    set({ hasMessages: await request.sendRequest().catch(() => false) });
  },

  hide: () => set({ hasMessages: false }),
}));
