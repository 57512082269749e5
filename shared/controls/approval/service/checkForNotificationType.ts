import { checkForKey } from '../../../../core/helpers/lookups';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { authSession } from '../../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { acsModule } from '../../../../platform/acsModule';
import { notifications } from '../../../../platform/notifications';
import { os } from '../../../../platform/os';
import { shell } from '../../../../platform/shell';
import { swipeSdk } from '../../../../platform/swipeSdk';
import { SwipeToPay } from './SwipeToPay';
import { type FlowType, flowTypes, SWIPE2PAY } from './swipeToPayEnums';
import { type PendingTransaction, readTransaction } from './Transaction';
import { writtenAmount } from './writtenAmount';

/** A push message, or a shown notification that was made of one. */
interface Message {
  data?: Record<string, unknown>;
}

/** What the card processor's SDK takes. Its messages hold the fields in a JSON text of their own. */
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

/** Who asks the customer. On Android the sheet is only for the app in front. */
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

/** Brings the app in front, where the sheet waits. A tap asks for the purchase anew, if the sheet is gone by then. */
const notify = ({ acsTransactionId, amount, currency, merchantName }: PendingTransaction) =>
  notifications.display({
    id: acsTransactionId,
    title: 'Approve your purchase',
    body: [amount && writtenAmount({ amount, currency }), merchantName].filter(Boolean).join(' at '),
    data: { redirectionType: 'SWIPE2PAY', redirectionValue: 'SWIPE2PAY' },
    android: { channelId: 'transactional' },
  });

async function takeApproval(message: Message): Promise<boolean> {
  const flowType = getFlowType();
  if (flowType === 'default') return false;
  if (flowType === flowTypes.NATIVE_AUTH) {
    const request = { ...message, data: { ...message.data, deviceDetails: '{}' } };
    if (await acsModule.startService(request, API_URLS.url)) return true;
  }
  const transaction = readTransaction(message.data?.transactionData);
  new SwipeToPay().eventSubscriber.emitEvent('open', transaction);
  if (flowType === flowTypes.NATIVE_AUTH) await notify(transaction);
  return true;
}

/**
 * Takes a request to approve a purchase and returns whether the message was one. `isWrapped`: its `data` has a field
 * `data`, as the card processor's own messages do. What can't be read is left to the caller. Never throws.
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
