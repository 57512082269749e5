import { createLocalNotification } from '../../notifications/createLocalNotification';
import { VKYC_CONFIG } from '../VKYC_CONFIG';

const title = 'Quorvel Video KYC';
const body = 'Get back in to the Quorvel App after completing the Video KYC process.';

/** A call in the browser doesn't lead back to the app by itself. */
export const remindOfReturn = () =>
  createLocalNotification({
    timeStamp: Date.now() + VKYC_CONFIG.config.LOCAL_NOTIFICATION_TIME * 60_000,
    textObj: { android: { title, body }, ios: { title, body } },
    androidConfig: {
      channelId: 'transactional',
      smallIcon: 'notification',
      style: { type: 'BIGTEXT', text: body },
      pressAction: { id: 'default' },
    },
    iosConfig: {
      critical: true,
      categoryId: 'default',
      foregroundPresentationOptions: { alert: true, sound: true },
    },
    errorMsg: 'Error in Service',
    crashLog: 'Error in triggerLocalNotification in CallWaiting',
  });
