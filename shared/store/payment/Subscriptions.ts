/*
 * Handles recurring debits that may need the customer's authentication. The vendor's name tells
 * whether that step applies. The customer's answer is posted, and the response is parsed like that
 * of a new order, so it also yields a gateway page to open. The debit's status is then looked up
 * by the mandate and notification ids.
 */
import { required } from '../../../core/errors/basicValidators';
import { catchAndThrowSubscription } from '../../../core/errors/catchAndThrow';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { idAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { timeScale } from '../../../core/requests/timing';
import { afaStatusObj } from '../../subscriptions/mandates/processData';
import { SubscriptionApiService } from '../../subscriptions/mandates/SubscriptionApiService';
import { type CreatedOrder, createOrderFormatter } from './createOrderFormatter';

interface MandateAnswer {
  mandateId: string;
  optinStatus: string;
  notificationId: string;
}

/** Upper-case names of merchants whose recurring debits need additional authentication. Currently there are none. */
const optInFlowVendors: readonly string[] = [];

/** Functions for recurring debits that the customer must authenticate on the payment gateway's page. */
export const Subscriptions = {
  // Compares in upper case, so `shop` matches an entry `SHOP`, but an entry with lower-case
  // letters would never match. A vendor that isn't a string throws instead of counting as false.
  isOptInFlowRequired(vendor: unknown): boolean {
    if (typeof vendor !== 'string')
      throw createQuorvelError('vendor is not valid', services.Subscriptions, errorNames.Misc);
    return optInFlowVendors.includes(vendor.toUpperCase());
  },

  async mandateOptIn(body: MandateAnswer): Promise<CreatedOrder> {
    try {
      // Without `await`, a rejected request would skip the `catch` block below.
      return await new SubscriptionApiService(API_URLS.optInSubscription, {
        method: SubscriptionApiService.requestMethods.POST,
        body,
        formatter: createOrderFormatter,
      }).sendRequest();
    } catch (error) {
      throw catchAndThrowSubscription(error, 'mandateOptIn');
    }
  },

  /** Returns "PENDING" if the customer must still authenticate the debit, otherwise "SUCCESS". */
  async getMandateStatus({
    mandateId,
    notificationId,
  }: MandateAnswer): Promise<{ status: 'SUCCESS' | 'PENDING'; data: unknown }> {
    // Decides both whether to ask again and which status is returned at the end. Other
    // notifications of the same mandate are ignored, so their unfinished authentication doesn't
    // cause a retry.
    const stillWaits = (answer: unknown) =>
      required(objectsAt('MANDATE_STATUS', answer), 'MANDATE_STATUS').some(
        (mandate) =>
          idAt('OPT_IN.notification_id', mandate) === notificationId &&
          stringAt('OPT_IN.AFA_STATUS', mandate) === afaStatusObj.CREATED,
      );
    try {
      const data = await new SubscriptionApiService(API_URLS.getSubscriptions, {
        queryParams: { mandateId },
        availableRetryCount: 2,
        retryDelay: 2000 / timeScale.speed,
        checkCanRetry: stillWaits,
      }).sendRequest();
      return { status: stillWaits(data) ? 'PENDING' : 'SUCCESS', data };
    } catch (error) {
      throw catchAndThrowSubscription(error, 'getMandateStatus');
    }
  },
};
