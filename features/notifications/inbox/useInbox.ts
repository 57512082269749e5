import { useEffect, useRef, useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { type InboxNotification, readInbox } from './InboxNotification';

type Inbox = InboxNotification[] | 'sessionExpired';

/** Also marks the inbox as read. The messages keep the marks they came with, for this visit. */
async function fetchInbox(): Promise<Inbox> {
  const response = await apiFetchInstance(API_URLS.inboxNotifications, 'GET');
  if (response.status === 401) return 'sessionExpired';
  if (response.status === 404) return [];
  if (response.status !== 200) throw new Error(`Response ${response.status}`);

  const inbox = readInbox(response.data);
  if (inbox[0]?.read === false) {
    const body = { source: 'client-app', customerNo: GLOBAL_DATA.cardHolderToken };
    const marked = await apiFetchInstance(API_URLS.updateInboxNotificationStatus, 'POST', body);
    if (marked.status === 401) return 'sessionExpired';
  }
  return inbox;
}

/** Loads the inbox when the page opens, and again at each `refresh`. A failure leads back to the page before. */
export function useInbox(navigation: Pick<AppNavigator, 'goBack'>) {
  const [state, setState] = useState({ isLoading: true, refreshing: false, showSessionExpiredModal: false });
  const [data, setData] = useState<InboxNotification[]>([]);
  const isOpen = useRef(true);

  async function getNotifications(isRefresh: boolean): Promise<void> {
    if (isRefresh) setState((before) => ({ ...before, refreshing: true }));
    try {
      const inbox = await fetchInbox();
      if (!isOpen.current) return;
      if (inbox === 'sessionExpired')
        return setState((before) => ({ ...before, refreshing: false, showSessionExpiredModal: true }));
      if (inbox.length > 0) {
        EventLogger.pageEvent({ pageName: 'NotificationsScreen', NotificationCount: inbox.length });
        GLOBAL_DATA.notificationData = inbox.map((item) => ({ ...item }));
      }
      setData(inbox);
      setState({ isLoading: false, refreshing: false, showSessionExpiredModal: false });
    } catch (error) {
      EventLogger.errorEvent({ pageName: 'NotificationsScreen', methodName: 'getNotifications', error });
      if (!isOpen.current) return;
      toast.show('Error Occured', 'long');
      navigation.goBack();
    }
  }

  useEffect(() => {
    isOpen.current = true;
    EventLogger.pageEvent({ pageName: 'NotificationsScreen' });
    getNotifications(false);
    return () => {
      isOpen.current = false;
    };
  }, []);

  return { ...state, data, refresh: () => getNotifications(true) };
}
