import { recordValidator } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { getFormattedDate } from '../../../core/helpers/dates';
import { checkForAllKeys, idAt, numberAt, stringAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { fetchWithRetry } from '../../../core/requests/fetchWithRetry';
import { FdApiService } from '../FdApiService';

export interface Refund {
  txnId?: string;
  /** Refunded amount, as a text from the backend. */
  amount?: string;
  /** Date of the refund, for example "4th Sep 2023", or "" if the date is invalid. */
  formattedToday: string;
  /** Reference number of the bank transfer. Undefined until the bank has assigned one. */
  utr?: string;
}

const read = (orderId: string) =>
  new FdApiService(API_URLS.fdRefundDetails, {
    queryParams: { orderId },
    validator: recordValidator,
  }).sendRequest();

/**
 * Fetches the refund of a payment for an FD. Returns "unread" if the response contains no status. If the refund isn't
 * complete or the request has failed, opens another page and returns undefined.
 */
export async function getFDDetails(
  orderId: string,
  navigation: Pick<ScreenNavigation, 'replace' | 'whenFocused'>,
): Promise<Refund | 'unread' | undefined> {
  const open = (route: 'RefundPending' | 'ErrorScreen') =>
    navigation.whenFocused(() => navigation.replace(route));
  let answer: Record<string, unknown>;
  try {
    answer = await fetchWithRetry(() => read(orderId));
  } catch (error) {
    if (isSessionExpired(error)) return undefined;
    if (httpStatusOf(error) === undefined)
      EventLogger.errorLog({ error, funcName: 'getFDDetails', fileName: 'RefundDetails' });
    open('ErrorScreen');
    return undefined;
  }

  const status = stringAt('status', answer);
  if (!status) return 'unread';
  EventLogger.statusEvent({ statusKey: 'status', statusValue: status, pageName: 'Page_RefundDetails' });
  if (status === 'SUCCESS' && checkForAllKeys(answer, ['txnId', 'amount', 'capturedAt']))
    return {
      txnId: idAt('txnId', answer),
      amount: idAt('amount', answer),
      formattedToday: getFormattedDate({ date: numberAt('capturedAt', answer) ?? '', format: 'Do MMM YYYY' }),
      utr: idAt('utr', answer),
    };
  open(status === 'PENDING' || status === 'FAILED' ? 'RefundPending' : 'ErrorScreen');
  return undefined;
}
