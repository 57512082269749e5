import {
  createLocalNotification,
  GIFT_CARD_NOTIFICATION,
} from '../../../core/device/createLocalNotification';
import { openLink } from '../../../core/links/openLink';
import { EventLogger } from '../../../core/logging/EventLogger';
import { notifications } from '../../../platform/notifications';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import type { Order } from '../../../shared/orders/Order';
import { copySecret, scheduleAndClearBackgroundTask } from './copySecret';

const pageName = 'SuccessLower';

/**
 * Shows the gift card's code and PIN in a notification, so that the customer can read them while the merchant's page is
 * open.
 */
async function displayLocalNotification({ itemName, voucher }: Order): Promise<string | undefined> {
  const { redemptionCode: code, redemptionPin: pin } = voucher ?? {};
  await notifications.createChannel({
    id: 'important',
    name: 'Important Notifications',
    importance: 'high',
  });
  const lines = pin
    ? [
        'Your Gift Card PIN is copied to the clipboard.',
        ...(code ? [`Redemption Code : ${code}`] : []),
        `Redemption PIN : ${pin}`,
      ]
    : [`Your Gift Card Code ${code} is copied to the clipboard.`];
  return createLocalNotification({
    id: GIFT_CARD_NOTIFICATION,
    title: itemName ?? 'Gift card',
    body: lines.join(os.name === 'android' ? '\n' : ' '),
    channelId: 'important',
    crashLog: 'Error in displayLocalNotification in SuccessLower',
  });
}

/**
 * Copies the gift card's PIN, or its code if there is no PIN. Then opens the merchant's page, where the customer pastes
 * the text.
 */
export async function redeemNow(order: Order): Promise<void> {
  try {
    const { redemptionCode: code, redemptionPin: pin, redemptionLink = '' } = order.voucher ?? {};
    const text = pin ?? code;
    if (!text) throw new Error('Neither Pin nor Code present');
    const secret = pin ? 'pin' : 'code';
    EventLogger.actionEvent({ action: 'redeemNow', pageName });
    await copySecret(secret, text);
    if (await displayLocalNotification(order)) scheduleAndClearBackgroundTask(secret);
    openLink(redemptionLink);
  } catch (error) {
    toast.show('Please try after some time!', 'long');
    EventLogger.errorEvent({ pageName, methodName: 'redeemNow', error });
  }
}
