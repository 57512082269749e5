import { createLocalNotification } from '../../../core/device/createLocalNotification';
import { VKYC_CONFIG } from '../../../shared/video-kyc/VKYC_CONFIG';

/** Schedules a notification that reminds the applicant to return to the app after a video call in the browser. */
export const remindOfReturn = () =>
  createLocalNotification({
    timeStamp: Date.now() + VKYC_CONFIG.config.LOCAL_NOTIFICATION_TIME * 60_000,
    title: 'Quorvel Video KYC',
    body: 'Get back into the Quorvel App after completing the Video KYC process.',
    channelId: 'transactional',
    crashLog: 'Error in triggerLocalNotification in CallWaiting',
  });
