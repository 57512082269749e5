import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { notifications } from '../../../platform/notifications';
import { os } from '../../../platform/os';
import { push } from '../../../platform/push';

const pageName = 'CheckNotiStatus';

/**
 * Returns which notification channels are allowed. On Android, customers can turn off single channels. iPhones have
 * only one setting.
 */
async function preferencesOf(isOn: boolean): Promise<Record<string, boolean>> {
  if (os.name === 'ios') return { default: isOn };
  const channels = await notifications.getChannels();
  return Object.fromEntries(channels.map(({ id, blocked }) => [id, isOn && !blocked]));
}

/** Sends the phone's notification settings to the backend after a login. Never throws. */
export async function checkNotificationPermission(customerNo: string | null | undefined): Promise<void> {
  let methodName = 'handleOnnNoti';
  try {
    // If the customer hasn't been asked yet, notifications count as allowed.
    const isOn = (await push.hasPermission()) !== 0;
    if (!isOn) methodName = 'handleOffNoti';
    const body = { notificationPreferences: await preferencesOf(isOn), customerNo };
    const { status } = await apiFetchInstance(API_URLS.pushNotificationStatus, 'POST', body, {
      hasOwn401: true,
    });
    if (status === 200) EventLogger.actionEvent({ pageName, action: 'NotiStatus_SentSuccessful' });
    else EventLogger.errorEvent({ pageName, methodName, error: { responseStatus: status } });
  } catch (error) {
    EventLogger.errorEvent({ pageName, methodName, error });
    sendErrorToFirebase(`Error in ${methodName} of CheckNotiStatus: ${error}`);
  }
}
