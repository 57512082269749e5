import { useCallback, useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { type InboxNotification, readInbox } from './InboxNotification';

const pageName = 'NotificationsScreen';

async function fetchInbox(): Promise<InboxNotification[]> {
  const { status, data } = await apiFetchInstance(API_URLS.inboxNotifications, 'GET');
  if (status === 404) return [];
  if (status !== 200) throw new Error(`Response ${status}`);
  return readInbox(data);
}

/** Marks all messages as read in the backend. The open inbox still shows the new messages as unread. */
async function markAsRead(): Promise<void> {
  const body = { source: 'client-app', customerNo: GLOBAL_DATA.cardHolderToken };
  await apiFetchInstance(API_URLS.updateInboxNotificationStatus, 'POST', body);
}

const report = (methodName: string) => (error: unknown) => {
  if (!isSessionExpired(error)) EventLogger.errorEvent({ pageName, methodName, error });
};

/** Loads the messages of the inbox when the page opens. `load` fetches them again. */
export function useInbox() {
  /** Messages of the inbox. Null until the first response. If a later request fails, the old messages stay visible. */
  const [data, setData] = useState<InboxNotification[] | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const isOpen = useRef(true);

  const load = useCallback(async (): Promise<void> => {
    setHasFailed(false);
    try {
      const inbox = await fetchInbox();
      if (inbox[0]?.read === false) markAsRead().catch(report('markAsRead'));
      if (inbox.length > 0) EventLogger.pageEvent({ pageName, NotificationCount: inbox.length });
      if (isOpen.current) setData(inbox);
    } catch (error) {
      report('getNotifications')(error);
      // No toast is shown, because the page shows the error itself and a toast would cover the "Retry" button.
      if (isOpen.current) setHasFailed(true);
    }
  }, []);

  useEffect(() => {
    isOpen.current = true;
    EventLogger.pageEvent({ pageName });
    load();
    return () => {
      isOpen.current = false;
    };
  }, [load]);

  return { data, hasFailed, load };
}
