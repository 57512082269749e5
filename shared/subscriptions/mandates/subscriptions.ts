import { recordValidator } from '../../../core/errors/basicValidators';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import { processData, type SubscriptionsData } from './processData';
import { SUBSCRIPTION_DASHBOARD_DATA } from './SUBSCRIPTION_DASHBOARD_DATA';

async function readSubscriptions(): Promise<SubscriptionsData> {
  try {
    const { firstTime, ...rest } = await new APIService(API_URLS.getSubscriptions, {
      validator: recordValidator,
      formatter: processData,
    }).sendRequest();
    return { ...rest, isSubFirstTime: firstTime };
  } catch (error) {
    // The dashboard opens with what is kept here.
    SUBSCRIPTION_DASHBOARD_DATA.data = { isError: true };
    throw error;
  }
}

/** What merchants debit from the card by themselves. */
export const subscriptions = createReading({
  request: readSubscriptions,
  keep(data) {
    SUBSCRIPTION_DASHBOARD_DATA.data = data;
  },
});
