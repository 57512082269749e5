import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { changeSetting } from '../../../../core/requests/changeSetting';
import { toast } from '../../../../platform/toast';
import { type CardMandate, isActive } from '../../../../shared/subscriptions/mandates/CardMandate';
import {
  changeMandate,
  findMandate,
  type MandateChange,
  readMandates,
  subscriptions,
} from '../../../../shared/subscriptions/mandates/subscriptions';
import { postChange } from '../../postChange';

interface Change {
  url: string;
  body: object;
  /** New values of the mandate's fields. */
  changed: MandateChange;
  /** Returns true if the mandate in the backend's list already has the new values. */
  isMade: (mandate: CardMandate) => boolean;
  done: string;
  failed: string;
}

/**
 * Sends a change of a mandate to the backend and shows the result in a toast. Returns true if the backend has refused
 * the change, because the page then keeps its sheet open for another attempt. Returns false if the change was made or
 * if its result is unknown.
 */
async function request(
  { mandate_id, merchant = 'A merchant' }: CardMandate,
  change: Change,
): Promise<boolean> {
  const { url, body, changed, isMade, done, failed } = change;
  const { isInForce, error } = await changeSetting({
    id: `${url} ${mandate_id}`,
    send: () => postChange(url, { mandateId: mandate_id, ...body }),
    query: { refetch: readMandates, invalidate: subscriptions.invalidate },
    isInForce(list) {
      const now = findMandate(mandate_id, list);
      return now !== undefined && isMade(now);
    },
    note: () => changeMandate(mandate_id, changed),
    texts: { made: `${merchant}: ${done}`, notMade: `${merchant}: ${failed}` },
  });
  if (isInForce !== undefined) toast.show(isInForce ? done : failed, 'long');
  if (isInForce === false) sendErrorToFirebase(error);
  return isInForce === false;
}

export const updateNickName = (mandate: CardMandate, custNickName: string) =>
  request(mandate, {
    url: API_URLS.updateSubscriptionsName,
    body: { custNickName },
    changed: { custNickName },
    isMade: (now) => now.custNickName === custNickName,
    done: 'Nickname updated successfully',
    failed: 'Error while updating nickname',
  });

export const cancelSubscription = (mandate: CardMandate) =>
  request(mandate, {
    url: API_URLS.cancelSubscription,
    body: {},
    changed: { status: 'cancelled', mandateRenewal: undefined },
    isMade: (now) => !isActive(now),
    done: 'Subscription deactivated successfully',
    failed: 'Error while deactivating subscription',
  });

export const setLimit = (mandate: CardMandate, max_amount: number) =>
  request(mandate, {
    url: API_URLS.updateSubscription,
    body: { maxAmount: max_amount },
    changed: { max_amount },
    isMade: (now) => now.max_amount === max_amount,
    done: 'Subscription updated successfully',
    failed: 'Error while updating subscription',
  });
