import { checkForKey } from '../../../../core/helpers/lookups';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { authSession } from '../../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { acsModule } from '../../../../platform/acsModule';
import { os } from '../../../../platform/os';
import { shell } from '../../../../platform/shell';
import { swipeSdk } from '../../../../platform/swipeSdk';
import { isReplaced, showNotice } from './purchaseNotices';
import { SwipeToPay } from './SwipeToPay';
import { type FlowType, flowTypes, SWIPE2PAY } from './swipeToPayEnums';
import { readTransaction } from './Transaction';

/** Push message, or a local notification that the app created from a push message. */
interface Message {
  data?: Record<string, unknown>;
  sentTime?: number;
}

/**
 * Converts a push message of the card processor to the format of the processor's SDK. `inner` is the parsed JSON from
 * the message's `data` field.
 */
function formatRemoteMessage(message: Message, inner: unknown) {
  const field = (key: string) => checkForKey(key, inner, true);
  return {
    to: checkForKey('messageId', message, true),
    priority: 'high',
    time_to_live: checkForKey('ttl', message, true),
    data: {
      pushID: field('pushID'),
      notification: field('notification'),
      receiverID: field('receiverID'),
      payloads: field('payloads'),
      attributes: field('attributes'),
      body: checkForKey('body', message.data, true),
    },
  };
}

/**
 * Returns who asks the customer to approve a purchase: the app's own sheet, or the native module. The native module is
 * only used on Android, while the app is in the background or closed.
 */
function getFlowType(): FlowType | 'default' {
  const state = shell.appState();
  if (os.name === 'ios' || state === 'active') return flowTypes.REACT_NO_AUTH;
  return state === 'background' || state === 'killed' ? flowTypes.NATIVE_AUTH : 'default';
}

const logReceived = (data: unknown) =>
  EventLogger.statusEvent({
    statusKey: 'SWIPE_TO_PAY',
    statusValue: 'NOTIFICATION_RECEIVED',
    acsTransactionId: checkForKey('transactionId', data, true),
  });

async function takeApproval(message: Message): Promise<boolean> {
  const flowType = getFlowType();
  if (flowType === 'default') return false;
  if (flowType === flowTypes.NATIVE_AUTH) {
    const request = { ...message, data: { ...message.data, deviceDetails: '{}' } };
    if (await acsModule.startService(request, API_URLS.url)) return true;
  }
  const transaction = readTransaction(message.data?.transactionData);
  if (isReplaced(transaction, message.sentTime)) return true;
  new SwipeToPay().eventSubscriber.emitEvent('open', transaction);
  if (flowType === flowTypes.NATIVE_AUTH) await showNotice(transaction);
  return true;
}

/**
 * Handles push messages about purchases that the customer has to approve. Returns false for all other messages, which
 * the caller then handles. `isWrapped` is true for messages of the card processor, which contain JSON in `data.data`.
 * Never throws: returns false if the message can't be parsed.
 */
export async function checkForNotificationType(message: Message, isWrapped = false): Promise<boolean> {
  try {
    const inner: unknown = isWrapped ? JSON.parse(String(message.data?.data)) : {};
    if (checkForKey('acsRequestOTP', inner)[0] || checkForKey('payloads', inner)[0]) {
      if (os.name !== 'android') return false;
      const request = formatRemoteMessage(message, inner);
      logReceived(request.data);
      const { sessionId } = authSession;
      await swipeSdk.startService(request, sessionId, API_URLS.url, GLOBAL_DATA.isInAppPayment);
      return true;
    }
    if (checkForKey('notificationType', message.data, true) !== SWIPE2PAY) return false;
    logReceived(message.data);
    return await takeApproval(message);
  } catch {
    return false;
  }
}
