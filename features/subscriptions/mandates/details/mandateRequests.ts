import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { APIService } from '../../../../core/requests/APIService';
import { makeChange } from '../../../../core/requests/makeChange';
import { toast } from '../../../../platform/toast';
import { type CardMandate, isActive } from '../../../../shared/subscriptions/mandates/CardMandate';
import {
  changeMandate,
  findMandate,
  type MandateChange,
  subscriptions,
} from '../../../../shared/subscriptions/mandates/subscriptions';

interface Change {
  url: string;
  body: object;
  /** What is different once it is made. */
  changed: MandateChange;
  /** Whether the company's list says so. */
  isMade: (mandate: CardMandate) => boolean;
  done: string;
  failed: string;
}

/** Answers the mandate as it is now, or nothing where it is as before. */
async function request(mandate: CardMandate, change: Change): Promise<CardMandate | undefined> {
  const { mandate_id } = mandate;
  const { url, body, changed, isMade, done, failed } = change;
  const outcome = await makeChange(
    () =>
      new APIService(url, {
        method: APIService.requestMethods.POST,
        body: { mandateId: mandate_id, ...body },
      }).sendRequest(),
    subscriptions.readAgain,
  );
  if (outcome.is === 'made') {
    changeMandate(mandate_id, changed);
    toast.show(done, 'long');
    return { ...mandate, ...changed };
  }
  if (outcome.is === 'unknown') {
    const now = outcome.holds && findMandate(mandate_id, outcome.holds);
    // "We're checking" has been said, and there is no more to say.
    if (!now) return undefined;
    toast.show(isMade(now) ? done : failed, 'long');
    return isMade(now) ? now : undefined;
  }
  if (isSessionExpired(outcome.error)) return undefined;
  sendErrorToFirebase(outcome.error);
  toast.show(failed, 'long');
  return undefined;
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
