import { catchAndThrowSubscription } from '../../../../core/errors/catchAndThrow';
import { createQuorvelError } from '../../../../core/errors/errorFactory';
import { errorNames, services } from '../../../../core/errors/QuorvelError';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { type CreatedOrder, createOrderFormatter } from '../../../store/payment/createOrderFormatter';
import { SubscriptionApiService } from '../SubscriptionApiService';

interface MandateAnswer {
  mandateId: string;
  optinStatus: string;
  notificationId: string;
}

/** In capitals. None of them asks for a second proof so far. */
const optInFlowVendors: readonly string[] = [];

/** The answer to a mandate's debit whose vendor wants a second proof, on a page of the gateway. */
export const Subscriptions = {
  isOptInFlowRequired(vendor: unknown): boolean {
    if (typeof vendor !== 'string')
      throw createQuorvelError('vendor is not valid', services.Subscriptions, errorNames.Misc);
    return optInFlowVendors.includes(vendor.toUpperCase());
  },

  async mandateOptIn(body: MandateAnswer): Promise<CreatedOrder> {
    try {
      return await new SubscriptionApiService(API_URLS.optInSubscription, {
        method: SubscriptionApiService.requestMethods.POST,
        body,
        formatter: createOrderFormatter,
      }).sendRequest();
    } catch (error) {
      throw catchAndThrowSubscription(error, 'mandateOptIn');
    }
  },

  /** No answer tells the end of it: the last one counts, however the gateway's page ended. */
  async getMandateStatus(mandateId: string): Promise<{ status: 'SUCCESS'; data: unknown }> {
    try {
      const data = await new SubscriptionApiService(API_URLS.getSubscriptions, {
        queryParams: { mandateId },
        availableRetryCount: 2,
        retryDelay: 2000,
        checkCanRetry: () => true,
      }).sendRequest();
      return { status: 'SUCCESS', data };
    } catch (error) {
      throw catchAndThrowSubscription(error, 'getMandateStatus');
    }
  },
};
